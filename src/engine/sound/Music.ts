import { reportFault } from '../event/fault';
import { files } from '../loader/files';
import { whenQuiet } from '../loader/whenQuiet';
import type { SoundChannel } from './SoundChannel';

const FADE_SECONDS = 0.5;

const RETRY_AFTER_MS = 3000;
const RETRY_AT_MOST_MS = 60_000;
/** A piece that plays once is out of place by then. What goes round and round still comes when the line is back. */
const MAX_TRIES = 3;

/** A screen asks for its pictures in waves: a list, then its images. The gaps between them are shorter. */
const QUIET_MS = 500;

/** Pieces that have come before. They lie in the phone's store, and hold nothing up when they play again. */
const known = new Set<string>();

/** Plays one piece into the mixer. */
interface Deck {
  readonly player: HTMLAudioElement;
  gain: GainNode | null;
}

/** A browser never lets go of a player that the mixer has heard. So two serve all pieces: one fades out, the next begins. */
const decks: Deck[] = [];
const spare: Deck[] = [];

function makeDeck(): Deck {
  const deck = { player: new Audio(), gain: null };
  decks.push(deck);
  return deck;
}

/**
 * For each tap. Some browsers let a player sound only when a tap has touched that very player, and a piece may begin long after
 * the last one.
 */
export function touchPlayers(): void {
  while (decks.length < 2) spare.push(makeDeck());
  for (const { player } of spare) player.load();
}

/** Background music, read piece by piece while it plays: a whole track in memory would cost more than all pictures. */
export class Music implements SoundChannel {
  /** Null once the piece has faded out: the deck plays others then. */
  private deck: Deck | null = spare.pop() ?? makeDeck();
  private isHeard = false;
  private seconds = 0;
  private held = false;
  private rests = false;
  private stopped = false;
  private tries = 1;

  constructor(
    readonly url: string,
    readonly loops: boolean,
    private readonly startSeconds: number,
  ) {
    const { player } = this.deck!;
    // Without it the browser gives silence for music from another host.
    player.crossOrigin = 'anonymous';
    player.loop = loops;
    player.onended = () => this.stop();
    player.onerror = () => this.tryAgain();
    player.oncanplaythrough = () => known.add(url);
    player.onplaying = () => this.stopped || this.fade(1);
    if (known.has(url)) this.read();
    else whenQuiet(QUIET_MS, () => this.read());
  }

  get duration(): number {
    const seconds = this.deck?.player.duration ?? this.seconds;
    return Number.isFinite(seconds) ? seconds : 0;
  }

  get position(): number {
    return this.deck?.player.currentTime ?? 0;
  }

  get isStopped(): boolean {
    return this.stopped;
  }

  /** Plays into the given output, unless it does already or the player has paused it. */
  start(output: AudioNode): void {
    const { deck } = this;
    if (this.stopped || !deck) return;
    this.rests = false;
    if (!deck.gain) {
      deck.gain = new GainNode(output.context, { gain: 0 });
      (output.context as AudioContext).createMediaElementSource(deck.player).connect(deck.gain);
    }
    if (!this.isHeard) deck.gain.connect(output);
    this.isHeard = true;
    this.play();
  }

  /** Lets it fade out. */
  stop(): void {
    if (this.stopped) return;
    this.stopped = true;
    this.fade(0);
    // What nobody hears yet frees the line at once.
    setTimeout(() => this.release(), this.deck?.player.paused || !this.position ? 0 : FADE_SECONDS * 1000);
  }

  pause(): void {
    this.held = true;
    this.deck?.player.pause();
  }

  resume(): void {
    this.held = false;
    this.play();
  }

  /** Silence while the game is away, whether or not the player has paused the piece himself. */
  rest(): void {
    this.rests = true;
    this.deck?.player.pause();
  }

  private play(): void {
    const { player } = this.deck ?? {};
    if (!player?.src) return;
    // Refused as long as the browser waits for a tap; the next tap tries again.
    if (this.isHeard && !this.held && !this.stopped && player.paused) player.play().catch(() => {});
  }

  private read(): void {
    if (this.stopped) return;
    const { player } = this.deck!;
    try {
      player.src = files.address(this.url);
      if (this.startSeconds) player.currentTime = this.startSeconds;
      if (!this.rests) this.play();
    } catch (fault) {
      this.fail(fault);
    }
  }

  private tryAgain(): void {
    if (this.stopped) return;
    const isLate = this.tries === MAX_TRIES;
    if (isLate) reportFault('no file or no network', `music ${this.url}`);
    if (isLate && !this.loops) this.end();
    else setTimeout(() => this.read(), Math.min(RETRY_AT_MOST_MS, RETRY_AFTER_MS * this.tries++));
  }

  private fail(fault: unknown): void {
    reportFault(fault, `music ${this.url}`);
    this.end();
  }

  private end(): void {
    this.stopped = true;
    this.release();
  }

  private release(): void {
    const { deck } = this;
    if (!deck) return;
    const { player, gain } = deck;
    this.seconds = this.duration;
    this.deck = null;
    player.onended = player.onerror = player.oncanplaythrough = player.onplaying = null;
    player.pause();
    player.removeAttribute('src');
    player.load();
    gain?.disconnect();
    gain?.gain.cancelScheduledValues(0);
    if (gain) gain.gain.value = 0;
    spare.push(deck);
  }

  private fade(to: number): void {
    const { gain } = this.deck ?? {};
    gain?.gain.setTargetAtTime(to, gain.context.currentTime, FADE_SECONDS / 4);
  }
}
