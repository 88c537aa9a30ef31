import { reportFault } from '../event/fault';
import { loader } from '../loader/Loader';
import { Effect } from './Effect';
import { Music, touchPlayers } from './Music';
import type { SoundChannel } from './SoundChannel';

/** What the music keeps of its volume while an effect is to be heard over it. */
const LIGHTENED = 0.3;
const LIGHTEN_SECONDS = 0.15;

/** An effect whose file takes longer than this to come belongs to something long past. */
const TOO_LATE_MS = 1000;

/** Ten equal hits in one moment are one sound, not ten times as loud. */
const SAME_SOUND_MS = 50;

/** Many sounds in one moment would crackle: they are cut off shortly below the loudest that a speaker gives. */
const LIMIT = { threshold: -3, knee: 0, ratio: 20, attack: 0.001 };
/** Browsers raise whatever they have cut, by 0.6 of what the loudest has lost. Nothing shall be louder for it. */
const LEVEL = 10 ** ((0.6 * LIMIT.threshold * (1 - 1 / LIMIT.ratio)) / 20);

/** A sound that is ready to play takes many times its file. Those that were heard last stay, enough for a fight. */
const KEPT_BYTES = 32 * 1024 * 1024;
const SAMPLE_BYTES = 4;

/** Browsers let a page sound only after one of these. */
const TAPS = ['pointerup', 'touchend', 'keydown', 'mousedown'];

const SILENCE: SoundChannel = {
  duration: 0,
  position: 0,
  isStopped: true,
  stop() {},
  pause() {},
  resume() {},
};

/** Music and effects, each with a volume of its own. Silent until the player's first tap, and while the game is away. */
export class SoundPlayer {
  /** A browser on an iPhone or iPad. */
  readonly onIOS = typeof navigator !== 'undefined' && /iPhone|iPad|iPod/.test(navigator.userAgent);

  private context: AudioContext | null = null;
  private musicOutput: GainNode | null = null;
  private lightening: GainNode | null = null;
  private effectOutput: GainNode | null = null;

  private music: Music | null = null;
  private lighteners = 0;
  /** Moments by address, the latest at the end. */
  private readonly lastPlayed = new Map<string, number>();
  private readonly decoding = new Map<string, Promise<AudioBuffer | null>>();
  private away = false;

  private readonly levels = { music: 1, sound: 1, musicMuted: false, soundMuted: false };

  constructor() {
    if (typeof AudioContext === 'undefined') return;
    const onTap = () => {
      touchPlayers();
      this.wake();
    };
    for (const tap of TAPS) addEventListener(tap, onTap, { capture: true, passive: true });
    document.addEventListener('visibilitychange', () => (document.hidden ? this.pause() : this.resume()));
  }

  /** Changes the background music. One that is playing already goes on, unless it is to start somewhere else. */
  playMusic(url: string, loop = true, startSeconds = 0): SoundChannel {
    if (typeof AudioContext === 'undefined') return SILENCE;
    const { music } = this;
    if (music && !music.isStopped && music.url === url && music.loops === loop && !startSeconds) return music;
    music?.stop();
    this.music = new Music(url, loop, startSeconds);
    this.wake();
    return this.music;
  }

  stopMusic(): void {
    this.music?.stop();
    this.music = null;
  }

  /** `lightenMusic`: the music steps back while the effect plays. */
  playSound(url: string, lightenMusic = false): SoundChannel {
    const { context } = this;
    const now = performance.now();
    const last = this.lastPlayed.get(url) ?? Number.NEGATIVE_INFINITY;
    if (context?.state !== 'running' || this.levels.soundMuted || now - last < SAME_SOUND_MS) return SILENCE;
    this.lastPlayed.delete(url);
    this.lastPlayed.set(url, now);
    const effect = new Effect();
    loader.load(
      url,
      (data: ArrayBuffer | AudioBuffer | null) => {
        this.decode(url, data).then((buffer) => {
          if (!buffer || effect.isStopped || performance.now() - now > TOO_LATE_MS) {
            effect.stop();
            return;
          }
          if (lightenMusic) {
            this.lighten(1);
            effect.onEnd = () => this.lighten(-1);
          }
          effect.start(buffer, this.effectOutput!);
        });
      },
      null,
      'sound',
    );
    return effect;
  }

  /** 0 to 1. */
  get musicVolume(): number {
    return this.levels.music;
  }

  set musicVolume(volume: number) {
    this.levels.music = clamp(volume);
    this.setVolumes();
  }

  get soundVolume(): number {
    return this.levels.sound;
  }

  set soundVolume(volume: number) {
    this.levels.sound = clamp(volume);
    this.setVolumes();
  }

  get musicMuted(): boolean {
    return this.levels.musicMuted;
  }

  set musicMuted(muted: boolean) {
    this.levels.musicMuted = muted;
    this.setVolumes();
  }

  get soundMuted(): boolean {
    return this.levels.soundMuted;
  }

  set soundMuted(muted: boolean) {
    this.levels.soundMuted = muted;
    this.setVolumes();
  }

  /** The player has left the game for a while. */
  pause(): void {
    this.away = true;
    this.music?.rest();
    this.context?.suspend();
  }

  resume(): void {
    this.away = false;
    this.wake();
  }

  /** Also with every tap: a phone takes the sound away for calls too, and gives it back only then. */
  private readonly wake = () => {
    if (this.away) return;
    const context = this.open();
    if (context.state === 'running') this.startMusic();
    // Refused before the first tap.
    else context.resume().then(this.startMusic, () => {});
  };

  private readonly startMusic = () => {
    if (!this.away && this.context?.state === 'running') this.music?.start(this.lightening!);
  };

  private open(): AudioContext {
    if (this.context) return this.context;
    const context = new AudioContext();
    this.context = context;
    this.musicOutput = new GainNode(context);
    this.lightening = new GainNode(context);
    this.effectOutput = new GainNode(context);
    const limiter = new DynamicsCompressorNode(context, LIMIT);
    limiter.connect(new GainNode(context, { gain: LEVEL })).connect(context.destination);
    this.lightening.connect(this.musicOutput).connect(limiter);
    this.effectOutput.connect(limiter);
    this.setVolumes();
    return context;
  }

  private setVolumes(): void {
    const { music, sound, musicMuted, soundMuted } = this.levels;
    if (this.musicOutput) this.musicOutput.gain.value = musicMuted ? 0 : music;
    if (this.effectOutput) this.effectOutput.gain.value = soundMuted ? 0 : sound;
  }

  private lighten(change: number): void {
    this.lighteners += change;
    const volume = this.lighteners > 0 ? LIGHTENED : 1;
    this.lightening!.gain.setTargetAtTime(volume, this.context!.currentTime, LIGHTEN_SECONDS);
  }

  /** The file becomes sound once and is kept as that for a while. */
  private async decode(url: string, data: ArrayBuffer | AudioBuffer | null): Promise<AudioBuffer | null> {
    if (!data || data instanceof AudioBuffer) return data;
    let decoding = this.decoding.get(url);
    if (!decoding) {
      decoding = this.context!.decodeAudioData(data).catch((fault) => {
        reportFault(fault, `sound ${url}`);
        return null;
      });
      this.decoding.set(url, decoding);
    }
    const buffer = await decoding;
    this.decoding.delete(url);
    if (buffer) loader.cacheRes(url, buffer);
    else loader.clearRes(url);
    this.dropOldest();
    return buffer;
  }

  private dropOldest(): void {
    let bytes = 0;
    for (const url of [...this.lastPlayed.keys()].reverse()) {
      const sound = loader.getRes(url);
      if (!(sound instanceof AudioBuffer)) continue;
      bytes += sound.length * sound.numberOfChannels * SAMPLE_BYTES;
      if (bytes > KEPT_BYTES) loader.clearRes(url);
    }
  }
}

function clamp(volume: number): number {
  return Math.max(0, Math.min(1, volume));
}

export const sound = new SoundPlayer();
