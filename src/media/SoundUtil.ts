import { buildAddress, SOUND_ADDRESS } from '@/conf/addresses';
import { GameConfig } from '@/conf/GameConfig';
import { type SoundChannel, sound } from '@/engine';
import { LocalValues } from '@/utils/LocalValues';

const MUSIC_VOLUME = 'LOCAL_MUSIC_VOLUME';
const SOUND_VOLUME = 'LOCAL_SOUND_VOLUME';
const MUSIC_MUTED = 'LOCAL_MUSIC_MUTED';
const SOUND_MUTED = 'LOCAL_SOUND_MUTED';

/** Music and effects by the names that the sound sheet gives them. */
export class SoundUtil {
  /** Changes the background music; one that plays already goes on. */
  static playMusic(url: string, loop = true, startSeconds = 0): SoundChannel {
    return sound.playMusic(addressOf(url), loop, startSeconds);
  }

  /** Music by its row in the sound sheet. Without such a row the old one goes on. */
  static playMusicTemplate(id: number, loop = false): void {
    const template = id ? GameConfig.getSoundTemplate(id) : null;
    if (template) SoundUtil.playMusic(template.url, loop);
  }

  static stopMusic(): void {
    sound.stopMusic();
  }

  /** `lightenMusic`: the music steps back while the effect plays. */
  static playSound(url: string, lightenMusic = false): SoundChannel {
    return sound.playSound(addressOf(url), lightenMusic);
  }

  /** An effect by its row in the sound sheet. Without such a row nothing plays. */
  static playTemplate(id: number): void {
    const template = id ? GameConfig.getSoundTemplate(id) : null;
    if (template) SoundUtil.playSound(template.url, template.lightenMusic);
  }

  /** 0 to 1. The device remembers what the player has set. */
  static getMusicVolume(): number {
    return sound.musicVolume;
  }

  static setMusicVolume(volume: number): void {
    sound.musicVolume = volume;
    LocalValues.set(MUSIC_VOLUME, String(volume));
  }

  static getSoundVolume(): number {
    return sound.soundVolume;
  }

  static setSoundVolume(volume: number): void {
    sound.soundVolume = volume;
    LocalValues.set(SOUND_VOLUME, String(volume));
  }

  /** Switches that leave the volumes as they are. */
  static muteMusic(muted: boolean): void {
    sound.musicMuted = muted;
    LocalValues.set(MUSIC_MUTED, String(muted));
  }

  static muteSound(muted: boolean): void {
    sound.soundMuted = muted;
    LocalValues.set(SOUND_MUTED, String(muted));
  }

  /** As the last player has left it on this device: nobody is known before the login. */
  static recall(): void {
    sound.musicMuted = LocalValues.get(MUSIC_MUTED) === 'true';
    sound.soundMuted = LocalValues.get(SOUND_MUTED) === 'true';
    sound.musicVolume = Number(LocalValues.get(MUSIC_VOLUME) ?? 1) || 0;
    sound.soundVolume = Number(LocalValues.get(SOUND_VOLUME) ?? 1) || 0;
  }

  /** There the phone's own keys set the volume of the music. */
  static isBrowserIOS(): boolean {
    return sound.onIOS;
  }
}

function addressOf(url: string): string {
  return url.includes('/') ? url : buildAddress(SOUND_ADDRESS, [url.replace(/\.mp3$/, '')]);
}
