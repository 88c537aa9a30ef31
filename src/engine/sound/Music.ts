import { reportFault } from '../event/fault';
import { files } from '../loader/files';
import { whenQuiet } from '../loader/whenQuiet';
import type { SoundChannel } from './SoundChannel';

const FADE_SECONDS = 0.5;

const RETRY_AFTER_MS = 3000;
const MAX_TRIES = 3;

/** A screen asks for its pictures in waves: a list, then its images. The gaps between them are shorter. */
const QUIET_MS = 500;

/** Pieces that have come before. They lie in the phone's store, and hold nothing up when they play again. */
const known = new Set<string>();

/** Background music, read piece by piece while it plays: a whole track in memory would cost more than all pictures. */
export class Music implements SoundChannel {
  private readonly player = new Audio();
  private gain: GainNode | null = null;
  private held = false;
  private rests = false;
  private stopped = false;
  private tries = 1;

  constructor(
    readonly url: string,
    readonly loops: boolean,
    private readonly startSeconds: number,
  ) {
    const { player } = this;
    // Without it the browser gives silence for music from another host.
    player.crossOrigin = 'anonymous';
    player.loop = loops;
    player.addEventListener('ended', () => this.stop());
    player.addEventListener('error', () => this.tryAgain());
    player.addEventListener('canplaythrough', () => known.add(url));
    if (known.has(url)) this.read();
    else whenQuiet(QUIET_MS, () => this.read());
  }

  get duration(): number {
    return Number.isFinite(this.player.duration) ? this.player.duration : 0;
  }

  get position(): number {
    return this.player.currentTime;
  }

  get isStopped(): boolean {
    return this.stopped;
  }

  /** Plays into the given output, unless it does already or the player has paused it. */
  start(output: AudioNode): void {
    if (this.stopped) return;
    this.rests = false;
    if (!this.gain) {
      this.gain = new GainNode(output.context, { gain: 0 });
      (output.context as AudioContext).createMediaElementSource(this.player).connect(this.gain).connect(output);
      this.player.addEventListener('playing', () => this.stopped || this.fade(1));
    }
    this.play();
  }

  /** Lets it fade out. */
  stop(): void {
    if (this.stopped) return;
    this.stopped = true;
    this.fade(0);
    // What nobody hears yet frees the line at once.
    setTimeout(() => this.release(), this.player.paused || !this.position ? 0 : FADE_SECONDS * 1000);
  }

  pause(): void {
    this.held = true;
    this.player.pause();
  }

  resume(): void {
    this.held = false;
    this.play();
  }

  /** Silence while the game is away, whether or not the player has paused the piece himself. */
  rest(): void {
    this.rests = true;
    this.player.pause();
  }

  private play(): void {
    if (!this.player.src) return;
    // Refused as long as the browser waits for a tap; the next tap tries again.
    if (this.gain && !this.held && !this.stopped && this.player.paused) this.player.play().catch(() => {});
  }

  private read(): void {
    if (this.stopped) return;
    try {
      this.player.src = files.address(this.url);
      if (this.startSeconds) this.player.currentTime = this.startSeconds;
      if (!this.rests) this.play();
    } catch (fault) {
      reportFault(fault, `music ${this.url}`);
      this.stopped = true;
    }
  }

  private tryAgain(): void {
    if (this.stopped) return;
    if (this.tries++ < MAX_TRIES) {
      setTimeout(() => this.read(), RETRY_AFTER_MS);
      return;
    }
    reportFault('no file or no network', `music ${this.url}`);
    this.stopped = true;
    this.release();
  }

  private release(): void {
    this.player.pause();
    this.player.removeAttribute('src');
    this.player.load();
    this.gain?.disconnect();
  }

  private fade(to: number): void {
    this.gain?.gain.setTargetAtTime(to, this.gain.context.currentTime, FADE_SECONDS / 4);
  }
}
