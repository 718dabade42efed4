/*
 * Plays effects and music through G_SoundManager and checks which voices sound, when they end and
 * how options, pauses and fades change that. The constructor writes one clip and several sound
 * definitions as files, which Play then finds by their id. Heard reads the result from the
 * speakers below the manager, and Host.Run lets clips, delays and fades move on. Definitions
 * marked bgm are music and hold a channel; the others are effects and may overlap.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class SoundTests : ScreenTest
{
    static G_SoundManager Sounds => G_SoundManager.a_instance;

    public SoundTests()
    {
        WriteSound("Sound/audio/second.wav");
        Define("hit", """{"audioClip": "Sound/audio/second"}""");
        Define("damaged", "null");
        // The first two clips start at once, and the third sounds from 0.1 to 0.3 seconds. So two
        // voices are heard at the start and three at 0.2, while the second still has until 0.4.
        Define("chord", """{"audioClip": "Sound/audio/second"}, {"audioClip": "Sound/audio/second", "duration": 0.4}, {"audioClip": "Sound/audio/second", "loop": true, "delay": 0.1, "duration": 0.2}""");
        Define("tune", """{"audioClip": "Sound/audio/second", "volume": 0.5}""", ", \"bgm\": true");
        Define("march", """{"audioClip": "Sound/audio/second"}""", ", \"bgm\": true");
        Define("bells", """{"audioClip": "Sound/audio/second"}""", ", \"bgm\": true, \"channel\": 1");
    }

    /// <summary>
    /// The doubled dollar sign leaves single braces to the JSON. strMore follows the id directly
    /// and must bring its own leading comma.
    /// </summary>
    void Define(string strID, string strClips, string strMore = "") => Write($"Sound/{strID}.json", $$"""{"id": "{{strID}}"{{strMore}}, "sound": [{{strClips}}]}""");

    /// <summary>
    /// Gives one id for each sounding voice, so an id can occur twice. Sorting makes the result
    /// independent of the order in which voices started.
    /// </summary>
    static string[] Heard() => [.. Sounds.Object.GetComponentsBelow<G_SoundSpeaker>().Where(s => s.IsPlaying).Select(s => s.lastAssetId).Order()];

    [Theory]
    [InlineData("", 0)]
    [InlineData("none", 0)]
    [InlineData("missing", 0)]
    [InlineData("damaged", 0)]
    [InlineData("hit", 1)]
    [InlineData("chord", 2)]
    public void The_clips_of_an_effect_sound_together(string strID, int iVoices)
    {
        Sounds.Play(strID);
        Assert.Equal(iVoices, Heard().Length);
        Host.Run(0.2);
        Assert.Equal(strID == "chord" ? 3 : iVoices, Heard().Length);
    }

    [Fact]
    public void Of_several_takes_another_one_sounds_each_time()
    {
        WriteSound("Sound/audio/other.wav");
        Define("blow", """{"audioClip": "Sound/audio/second"}, {"audioClip": "Sound/audio/other"}""", ", \"takes\": true");
        // ToList runs the four plays once and keeps their paths; the lazy sequence would play
        // again at each of the two checks.
        var vHeard = Enumerable.Range(0, 4).Select(_ =>
        {
            Sounds.Play("blow");
            string strPath = Sounds.Object.GetComponentsBelow<SoundSource>().Single(s => s.Playing).Clip!.Path;
            Host.Run(1.1);
            return strPath;
        }).ToList();
        Assert.Equal(2, vHeard.Distinct().Count());
        // With two takes the third play repeats the first and the fourth the second. Which take
        // comes first is left open.
        Assert.Equal(vHeard[..2], vHeard[2..]);
    }

    [Fact]
    public void A_voice_goes_back_to_the_pool_when_its_clip_has_ended()
    {
        for (int i = 0; i < 5; i++)
        {
            Sounds.Play("hit");
            Host.Run(1.1);
            Assert.Empty(Heard());
        }
        // Idle voices are counted too, so five plays one after another must have shared a single
        // speaker.
        Assert.Single(Sounds.Object.GetComponentsBelow<G_SoundSpeaker>(inactiveToo: true));
    }

    /// <summary>
    /// A repeat after 0.04 seconds is swallowed, one after 0.16 is heard beside the first, which is
    /// still sounding.
    /// </summary>
    [Theory]
    [InlineData(0.04, 1)]
    [InlineData(0.16, 2)]
    public void Hits_in_quick_succession_sound_once(double fGap, int iVoices)
    {
        // The pause is one of real time.
        Time.Scale = 0;
        Sounds.Play("hit", _cooltime: true);
        Host.Run(fGap);
        Sounds.Play("hit", _cooltime: true);
        Assert.Equal(iVoices, Heard().Length);
    }

    [Fact]
    public void Music_replaces_what_plays_on_its_channel()
    {
        Sounds.Play("tune");
        Sounds.Play("bells");
        Assert.Equal(["bells", "tune"], Heard());
        Host.Run(0.5);
        var vTune = Sounds.Object.GetComponentsBelow<G_SoundSpeaker>().Single(s => s.lastAssetId == "tune").GetComponent<SoundSource>()!;
        // Asking for the music that already plays must not start it over: the position stays at
        // 0.5.
        Sounds.Play("tune");
        Assert.Equal(0.5f, vTune.Position, 0.01f);
        Assert.True(vTune.Loop);
        // The march takes the channel of the tune, while the bells on channel 1 play on. StopBGM
        // then silences both channels.
        Sounds.Play("march");
        Assert.Equal(["bells", "march"], Heard());
        Sounds.StopBGM();
        Assert.Empty(Heard());
    }

    [Fact]
    public void A_smooth_change_of_music_fades_out_and_in()
    {
        Sounds.Play("tune");
        var vVoice = Sounds.Object.GetComponentBelow<SoundSource>()!;
        Sounds.Play("march", _smoothly: true);
        Host.Run(0.1);
        // The tune plays at 0.5, so half of that is left after 0.1 seconds. At 0.3 the march is on
        // its way up in the same voice, and by 0.5 it has its full volume of 1.
        Assert.Equal(0.25f, vVoice.Volume, 0.01f);
        Host.Run(0.2);
        Assert.InRange(vVoice.Volume, 0.3f, 0.7f);
        Host.Run(0.2);
        Assert.Equal((1f, "march"), (vVoice.Volume, vVoice.GetComponent<G_SoundSpeaker>()!.lastAssetId));
    }

    [Fact]
    public void A_sound_pauses_with_its_talker_and_ends_with_it()
    {
        var vTalker = new SceneObject("talker");
        Sounds.Play("hit", vTalker);
        // An inactive talker holds its sound back and an active one lets it go on; a destroyed one
        // ends it for good. The manager notices this as time runs, hence the frames.
        vTalker.SetActive(false);
        Host.Frame();
        Assert.Empty(Heard());
        vTalker.SetActive(true);
        Host.Frame();
        Assert.Equal(["hit"], Heard());
        vTalker.Destroy();
        Host.Run(0.05);
        Assert.Empty(Heard());
    }

    [Fact]
    public void A_template_says_what_sounds_when()
    {
        var vButton = Show<TouchArea>("""
            <Button component="G_SoundPlayer">
              <triggerInfo trigger="OnEnable" asset="Sound/tune"/>
              <triggerInfo trigger="OnClick" asset="Sound/hit"/>
            </Button>
            """);
        Assert.Empty(Said);
        // The tune came with OnEnable, as soon as the template was shown.
        Assert.Equal(["tune"], Heard());
        vButton.Touch();
        Assert.Equal(["hit", "tune"], Heard());

        // One more, not two: a copy must not bring along what listens to its source.
        Templates.Copy(vButton.Object, Screen).GetComponent<TouchArea>()!.Touch();
        // The copy's own OnEnable asks for the tune again, which already plays and so is heard
        // once.
        Assert.Equal(["hit", "hit", "tune"], Heard());
    }

    [Fact]
    public void The_players_options_silence_music_and_effects()
    {
        Player.a_vUserOptionData.m_bSEState = false;
        Sounds.Play("hit");
        Sounds.Play("tune");
        Assert.Equal(["tune"], Heard());
        Sounds.StopBGM();
        // Writing false turns the music off, and reading the property afterwards gives true: the
        // setter takes whether music may sound, the getter tells whether it is silent. Likewise
        // true written to muteSFX lets the hit be heard.
        G_SoundManager.muteBGM = false;
        G_SoundManager.muteSFX = true;
        Sounds.Play("hit");
        Sounds.Play("tune");
        Assert.Equal(["hit"], Heard());
        Assert.True(G_SoundManager.muteBGM);
    }

    [Fact]
    public void Of_two_quick_changes_of_music_the_last_counts()
    {
        Sounds.Play("tune");
        Sounds.Play("march", _smoothly: true);
        Host.Run(0.1);
        // The tune is still fading out when it is asked for again, so the pending change to the
        // march has to be dropped.
        Sounds.Play("tune", _smoothly: true);
        Host.Run(1);
        Assert.Equal(["tune"], Heard());
    }

    [Fact]
    public void Music_that_is_switched_off_during_a_smooth_change_stays_off()
    {
        Sounds.Play("tune");
        Sounds.Play("march", _smoothly: true);
        G_SoundManager.muteBGM = false;
        // The march is still waiting for the fade to end; a second later it must not have started
        // after all.
        Sounds.StopBGM();
        Host.Run(1);
        Assert.Empty(Heard());
    }
}
