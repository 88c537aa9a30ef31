import { chance } from '@/engine';

/** Flags of `ArrayUtil.sortOn`; they add up. */
const DESCENDING = 2;
const NUMERIC = 16;

/** Lists. A missing list counts as an empty one. */
export class ArrayUtil {
  static remove(list: unknown[] | null | undefined, value: unknown): void {
    const index = list?.indexOf(value) ?? -1;
    if (index >= 0) list!.splice(index, 1);
  }

  /**
   * Sorts in place by one field or several, the first one counting most.
   * Flags: 2 descending, 16 as numbers (else as texts, where "10" comes before "9"). One flag serves all fields.
   */
  static sortOn<T>(list: T[], fields: keyof T | readonly (keyof T)[], flags: number | readonly number[] = 0): T[] {
    const rules = (Array.isArray(fields) ? fields : [fields]).map((field: keyof T, i) => {
      const flag = typeof flags === 'number' ? flags : (flags[i] ?? 0);
      return { field, compare: flag & NUMERIC ? compareNumbers : compareTexts, sign: flag & DESCENDING ? -1 : 1 };
    });
    return list.sort((a, b) => {
      for (const { field, compare, sign } of rules) {
        const order = compare(a[field], b[field]);
        if (order) return order * sign;
      }
      return 0;
    });
  }

  static swap(list: unknown[], i: number, j: number): void {
    [list[i], list[j]] = [list[j], list[i]];
  }

  static getRandom<T>(list: readonly T[]): T {
    return list[Math.floor(chance() * list.length)];
  }

  /** Brings all elements into a random order; with `copy` the list itself stays as it is. */
  static random<T>(list: T[], copy = false): T[] {
    const mixed = copy ? [...list] : list;
    for (let i = mixed.length - 1; i > 0; i--) ArrayUtil.swap(mixed, i, Math.floor(chance() * (i + 1)));
    return mixed;
  }
}

/** What isn't a number counts as 0, so that one bad entry can't mix up the others. */
function compareNumbers(a: unknown, b: unknown): number {
  return (Number(a) || 0) - (Number(b) || 0);
}

function compareTexts(a: unknown, b: unknown): number {
  const left = String(a ?? '');
  const right = String(b ?? '');
  return left < right ? -1 : left > right ? 1 : 0;
}
