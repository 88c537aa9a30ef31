import { RollingDigit } from '@/component';
import { Sprite } from '@/engine';

const DIGITS = 6;
const DIGIT = { width: 58, height: 84, step: 62 };
/** The units arrive first, and each digit before them a little later. */
const ROLL = { first: 300, later: 300 };

/** The jade in the pool. Amounts that come while it rolls are shown one after another. */
export class GoldenHouseViewNum extends Sprite {
  private readonly digits = Array.from({ length: DIGITS }, () => new RollingDigit(DIGIT.width, DIGIT.height, true));
  private readonly waiting: number[] = [];
  private rolling: number | null = null;

  constructor() {
    super();
    for (const [i, digit] of this.digits.entries()) this.addChild(digit).pos(i * DIGIT.step, 0);
  }

  set(amount: number): void {
    for (const [i, digit] of this.digits.entries()) digit.num = digitAt(amount, i);
  }

  rollTo(amount: number): void {
    if (this.rolling !== null) {
      if (amount !== this.rolling) this.waiting.push(amount);
      return;
    }
    this.rolling = amount;
    for (const [i, digit] of this.digits.entries()) {
      const ms = ROLL.first + ROLL.later * (DIGITS - 1 - i);
      digit.roll(digitAt(amount, i), ms, i ? null : () => this.onArrive());
    }
  }

  private onArrive(): void {
    const next = this.waiting.shift();
    this.rolling = null;
    if (next !== undefined) this.rollTo(next);
  }
}

const digitAt = (amount: number, place: number) => Number(String(amount).padStart(DIGITS, '0').slice(-DIGITS)[place]);
