/** Weights of red, green and blue in what the eye takes for bright. */
export const LUMA = [0.299, 0.587, 0.114] as const;

const EXACT = 0.01;

/** Changes the colours of all that a sprite shows: grey if asked for, then times a colour, then plus a colour. Costs nothing to draw. */
export class ColorFilter {
  gray = false;
  readonly mul: [r: number, g: number, b: number] = [1, 1, 1];
  /** 0 to 1. */
  readonly add: [r: number, g: number, b: number] = [0, 0, 0];

  /** Four rows of five numbers: shares of red, green, blue and alpha, then what is added (0 to 255). */
  constructor(matrix?: number[]) {
    if (!matrix) return;
    const at = (row: number, col: number) => matrix[row * 5 + col] ?? 0;
    this.gray = at(0, 1) !== 0 || at(1, 0) !== 0 || at(2, 0) !== 0;
    for (let row = 0; row < 3; row++) {
      const sum = at(row, 0) + at(row, 1) + at(row, 2);
      this.mul[row] = this.gray ? sum : at(row, row);
      this.add[row] = at(row, 4) / 255;
      for (let col = 0; col < 3; col++) {
        const expected = this.gray ? sum * LUMA[col]! : col === row ? sum : 0;
        // Greys with slightly other weights are in use and look the same.
        if (Math.abs(at(row, col) - expected) > (this.gray ? 0.15 : EXACT))
          throw new Error(`no colour change of the known kind: ${matrix}`);
      }
    }
  }

  static gray(): ColorFilter {
    const filter = new ColorFilter();
    filter.gray = true;
    return filter;
  }

  /** 1 leaves all as it is; up to 2. */
  static brightness(v: number): ColorFilter {
    return ColorFilter.multiply(v, v, v);
  }

  static multiply(r: number, g: number, b: number): ColorFilter {
    const filter = new ColorFilter();
    filter.mul[0] = r;
    filter.mul[1] = g;
    filter.mul[2] = b;
    return filter;
  }
}
