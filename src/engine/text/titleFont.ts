import { reportFault } from '../event/fault';
import { loader } from '../loader/Loader';
import { clock } from '../time/Clock';
import { Font } from './Font';
import { TitleSlices } from './titleSlices';

const AGAIN_MS = 3000;

/** Brings the slices of the title font as texts need them. Until one is here, its characters show in the phone's serif. */
class TitleFont {
  private slices: TitleSlices | null = null;
  private readonly asked = new Set<string>();

  /** Loads what the start needs. */
  start(): void {
    this.bring(TitleSlices.FIRST, (file) => this.add(file, Font.forget));
    this.bring(TitleSlices.LIST, (lists) => {
      this.slices = new TitleSlices(lists);
      // Titles that were drawn by now could not ask for their slices.
      Font.redrawTitles();
    });
  }

  /** The text is being drawn. */
  need(text: string): void {
    if (!this.slices) return;
    for (const char of text) {
      const url = this.slices.fileOf(char);
      // Widths stay: an ideograph is one em wide in any font.
      if (url && !this.asked.has(url)) this.bring(url, (file) => this.add(file, Font.redrawTitles));
    }
  }

  /** Asks again until the file has come. */
  private bring(url: string, use: (file: any) => void): void {
    this.asked.add(url);
    loader.load(url, (file) => {
      if (!file) return clock.once(null, AGAIN_MS, null, () => this.bring(url, use));
      loader.clearRes(url);
      use(file);
    });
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
