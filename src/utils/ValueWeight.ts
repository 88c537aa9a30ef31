import { chance } from '@/engine';

/** A value and how often it comes beside the others. */
export class ValueWeight<T> {
  constructor(
    readonly value: T,
    readonly weight: number,
  ) {}

  static create<T>(value: T, weight: number): ValueWeight<T> {
    return new ValueWeight(value, weight);
  }

  static random<T>(list: readonly ValueWeight<T>[]): ValueWeight<T> {
    let rest = chance() * list.reduce((sum, { weight }) => sum + weight, 0);
    return list.find(({ weight }) => (rest -= weight) < 0) ?? list[list.length - 1];
  }
}
