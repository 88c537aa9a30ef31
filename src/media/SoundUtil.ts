import { buildAddress, SOUND_ADDRESS } from '@/conf/addresses';
import { GameConfig } from '@/conf/GameConfig';
import { type SoundChannel, sound } from '@/engine';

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

  /** 0 to 1. */
  static getMusicVolume(): number {
    return sound.musicVolume;
  }

  static setMusicVolume(volume: number): void {
    sound.musicVolume = volume;
  }

  static getSoundVolume(): number {
    return sound.soundVolume;
  }

  static setSoundVolume(volume: number): void {
    sound.soundVolume = volume;
  }

  /** Switches that leave the volumes as they are. */
  static muteMusic(muted: boolean): void {
    sound.musicMuted = muted;
  }

  static muteSound(muted: boolean): void {
    sound.soundMuted = muted;
  }

  /** There the phone's own keys set the volume of the music. */
  static isBrowserIOS(): boolean {
    return sound.onIOS;
  }
}

function addressOf(url: string): string {
  return url.includes('/') ? url : buildAddress(SOUND_ADDRESS, [url.replace(/\.mp3$/, '')]);
}
