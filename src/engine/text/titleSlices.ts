/**
 * The title font lies in slices. Frequent characters are listed in `font/title.json`, one text a slice, the first with what
 * the start shows. Any other ideograph lies in the slice of its block of 256 codes.
 */
export class TitleSlices {
  static readonly LIST = 'font/title.json';
  static readonly FIRST = 'font/title-0.woff2';
  static readonly FREQUENT = [1, 2, 3].map((slice) => `font/title-${slice}.woff2`);

  private readonly listed = new Map<string, number>();

  constructor(lists: readonly string[]) {
    for (const [i, list] of lists.entries()) for (const char of list) this.listed.set(char, i);
  }

  /** Null for a character that the font lacks. */
  fileOf(char: string): string | null {
    const listed = this.listed.get(char);
    if (listed !== undefined) return `font/title-${listed}.woff2`;
    const block = char.codePointAt(0)! >> 8;
    return block >= 0x4e && block <= 0x9f ? `font/title-u${block.toString(16)}.woff2` : null;
  }
}
