import { RollingDigit } from '@/component';
import { Sprite } from '@/engine';

const LEAST = 6;
const DIGIT = { width: 58, height: 84, step: 62 };
/** The units arrive first, and each digit before them a little later. */
const ROLL = { first: 300, later: 300 };

/** The jade in the pool, in six digits or more. Amounts that come while it rolls are shown one after another. */
export class GoldenHouseViewNum extends Sprite {
  /** The units first. */
  private readonly digits: RollingDigit[] = [];
  private readonly waiting: number[] = [];
  private rolling: number | null = null;

  constructor() {
    super();
    this.set(0);
  }

  set(amount: number): void {
    this.makeRoom(amount);
    for (const [place, digit] of this.digits.entries()) digit.num = digitAt(amount, place);
  }

  rollTo(amount: number): void {
    if (this.rolling !== null) {
      if (amount !== this.rolling) this.waiting.push(amount);
      return;
    }
    this.rolling = amount;
    this.makeRoom(amount);
    const { digits } = this;
    for (const [place, digit] of digits.entries()) {
      const isLast = place === digits.length - 1;
      digit.roll(digitAt(amount, place), ROLL.first + ROLL.later * place, isLast ? () => this.onArrive() : null);
    }
  }

  /** More digits stand in the same width. */
  private makeRoom(amount: number): void {
    const { digits } = this;
    const count = Math.max(LEAST, String(amount).length);
    if (digits.length >= count) return;
    while (digits.length < count) digits.push(this.addChild(new RollingDigit(DIGIT.width, DIGIT.height, true)));
    for (const [place, digit] of digits.entries()) digit.x = (count - 1 - place) * DIGIT.step;
    const share = LEAST / count;
    this.scale(share).y = ((1 - share) * DIGIT.height) / 2;
  }

  private onArrive(): void {
    const next = this.waiting.shift();
    this.rolling = null;
    if (next !== undefined) this.rollTo(next);
  }
}

const digitAt = (amount: number, place: number) => Math.floor(amount / 10 ** place) % 10;
