/** Chance that a seed repeats. */
export class Luck {
  constructor(public state: number) {}

  /** From 0 up to, but without, 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(this.state ^ (this.state >>> 15), this.state | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
  }

  seed(): number {
    return Math.floor(this.next() * 1e9);
  }

  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.next() * list.length)];
  }

  weighted<T>(list: readonly T[], weigh: (item: T) => number): T {
    const weights = list.map(weigh);
    let rest = this.next() * weights.reduce((sum, weight) => sum + weight, 0);
    return list.find((_, i) => (rest -= weights[i]) <= 0) ?? list.at(-1)!;
  }

  /** One of the keys, each as often as its number says. */
  key<K extends string>(weights: Record<K, number>): K {
    return this.weighted(Object.keys(weights) as K[], (key) => weights[key]);
  }
}
