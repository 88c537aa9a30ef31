import { changes } from '../display/changes';
import { reportFault } from '../event/fault';
import { loader, type Priority } from '../loader/Loader';
import { clock } from '../time/Clock';
import { Font } from './Font';
import { TitleSlices } from './titleSlices';

const AGAIN_MS = 3000;

/** So long a new title waits for a slice. Then it shows in the phone's serif, which takes the browser long to find. */
const PATIENCE_MS = 1000;

/** Brings the slices of the title font as texts need them. */
class TitleFont {
  private slices: TitleSlices | null = null;
  /** When each was asked for first: infinitely long ago once it is here. */
  private readonly asked = new Map<string, number>();
  /** Slices that wait for the end of the start. Null: none has to wait. */
  private held: Set<string> | null = null;

  /** Loads what the start needs. */
  start(): void {
    this.bringSlice(TitleSlices.FIRST, 1, Font.forget);
    this.bring(TitleSlices.LIST, 1, (lists) => {
      this.slices = new TitleSlices(lists);
      // Titles that were drawn by now could not ask for their slices.
      Font.redrawTitles();
    });
  }

  /** From now until `loadFrequent`, a character beyond the first slice keeps nobody waiting. It shows in the phone's serif. */
  holdBack(): void {
    this.held = new Set();
  }

  /**
   * For the screens to come: loads what most titles need, so that they don't change their looks before the player's eyes, and
   * what has waited; and reads the widths that nearly all texts need.
   */
  loadFrequent(): void {
    const urls = [...(this.held ?? []), ...TitleSlices.FREQUENT];
    this.held = null;
    for (const url of urls) this.bringSlice(url, 4);
    Font.measureAhead();
  }

  /** Asks for what a text lacks. True: the text should wait for it. */
  awaits(text: string, patience = PATIENCE_MS): boolean {
    let waits = false;
    for (const char of text) {
      const url = this.slices?.fileOf(char);
      if (!url) continue;
      if (this.held) this.held.add(url);
      else {
        // Small, and read before any picture is looked at.
        this.bringSlice(url, 0);
        waits ||= clock.now - this.asked.get(url)! < patience;
      }
    }
    return waits;
  }

  /** `arrived`: unless told otherwise, only what was drawn without these letters is drawn anew. Its width stays. */
  private bringSlice(
    url: string,
    priority: Priority,
    arrived = () => Font.redrawTitles((char) => this.slices?.fileOf(char) === url),
  ): void {
    if (this.asked.has(url)) return;
    this.asked.set(url, clock.now);
    // Titles that still wait for it then have to be drawn without.
    clock.once(null, PATIENCE_MS, null, () => {
      if (Number.isFinite(this.asked.get(url))) changes.count++;
    });
    this.bring(url, priority, (file) =>
      new FontFace('title', file, { weight: '900' }).load().then(
        (face) => {
          document.fonts.add(face);
          this.asked.set(url, Number.NEGATIVE_INFINITY);
          arrived();
        },
        (fault) => reportFault(fault, 'title font'),
      ),
    );
  }

  /** Asks again until the file has come. */
  private bring(url: string, priority: Priority, use: (file: any) => void): void {
    const arrived = (file: unknown) => {
      if (!file) return clock.once(null, AGAIN_MS, null, () => this.bring(url, priority, use));
      loader.clearRes(url);
      use(file);
    };
    loader.load(url, arrived, null, undefined, priority);
  }
}

export const titleFont = new TitleFont();
