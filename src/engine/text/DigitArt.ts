import type { Graphics } from '../display/Graphics';
import type { Texture } from '../texture/Texture';

/** Points and colons take half the room of a digit. */
const NARROW = '.,:';

const known = new WeakMap<Texture, DigitArt>();

/** Painted digits: a picture that holds its characters side by side, in boxes of one width. */
export class DigitArt {
  static get(picture: Texture, characters: string): DigitArt {
    let art = known.get(picture);
    if (art?.characters !== characters) {
      art = new DigitArt(picture, characters);
      known.set(picture, art);
    }
    return art;
  }

  readonly height: number;
  private readonly box: number;
  private readonly cuts: Texture[];

  private constructor(
    picture: Texture,
    private readonly characters: string,
  ) {
    const { sourceWidth, sourceHeight: height } = picture;
    const box = sourceWidth / characters.length;
    this.height = height;
    this.box = box;
    this.cuts = Array.from(characters, (_, i) => picture.cut(i * box, 0, box, height));
  }

  /** Characters that the picture lacks are left out. */
  measure(text: string, gap = 0): number {
    let width = 0;
    for (const char of text) if (this.characters.includes(char)) width += this.roomOf(char) + gap;
    return width && width - gap;
  }

  /** Draws from the top left corner and gives the width, as `measure` does. `gap` moves the characters apart. */
  draw(graphics: Graphics, text: string, x: number, y: number, gap = 0): number {
    const start = x;
    for (const char of text) {
      const cut = this.cuts[this.characters.indexOf(char)];
      if (!cut) continue;
      const room = this.roomOf(char);
      graphics.drawTexture(cut, x + (room - this.box) / 2, y);
      x += room + gap;
    }
    return x === start ? 0 : x - start - gap;
  }

  private roomOf(char: string): number {
    return NARROW.includes(char) ? this.box / 2 : this.box;
  }
}
