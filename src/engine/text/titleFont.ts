import { reportFault } from '../event/fault';
import { loader, type Priority } from '../loader/Loader';
import { clock } from '../time/Clock';
import { Font } from './Font';
import { TitleSlices } from './titleSlices';

const AGAIN_MS = 3000;

/** Brings the slices of the title font as texts need them. Until one is here, its characters show in the phone's serif. */
class TitleFont {
  private slices: TitleSlices | null = null;
  private readonly asked = new Set<string>();
  /** Slices that wait for the end of the start. Null: none has to wait. */
  private held: Set<string> | null = null;

  /** Loads what the start needs. */
  start(): void {
    this.bring(TitleSlices.FIRST, (file) => this.add(file, Font.forget));
    this.bring(TitleSlices.LIST, (lists) => {
      this.slices = new TitleSlices(lists);
      // Titles that were drawn by now could not ask for their slices.
      Font.redrawTitles();
    });
  }

  /** From now until `loadFrequent`, a character beyond the first slice keeps nobody waiting. It shows in the phone's serif. */
  holdBack(): void {
    this.held = new Set();
  }

  /** Loads what most titles need, so that they don't change their looks before the player's eyes, and what has waited. */
  loadFrequent(): void {
    const urls = [...(this.held ?? []), ...TitleSlices.FREQUENT];
    this.held = null;
    for (const url of urls) this.bringSlice(url, 4);
  }

  /** The text is being drawn. */
  need(text: string): void {
    if (!this.slices) return;
    for (const char of text) {
      const url = this.slices.fileOf(char);
      if (url && this.held) this.held.add(url);
      else if (url) this.bringSlice(url, 1);
    }
  }

  private bringSlice(url: string, priority: Priority): void {
    // Widths stay: an ideograph is one em wide in any font.
    if (!this.asked.has(url)) this.bring(url, (file) => this.add(file, Font.redrawTitles), priority);
  }

  /** Asks again until the file has come. */
  private bring(url: string, use: (file: any) => void, priority: Priority = 1): void {
    this.asked.add(url);
    const arrived = (file: unknown) => {
      if (!file) return clock.once(null, AGAIN_MS, null, () => this.bring(url, use, priority));
      loader.clearRes(url);
      use(file);
    };
    loader.load(url, arrived, null, undefined, priority);
  }

  private add(file: ArrayBuffer, then: () => void): void {
    new FontFace('title', file, { weight: '900' }).load().then(
      (face) => {
        document.fonts.add(face);
        then();
      },
      (fault) => reportFault(fault, 'title font'),
    );
  }
}

export const titleFont = new TitleFont();
