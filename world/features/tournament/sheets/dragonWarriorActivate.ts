import { type RowOf, sheet } from '../../../game/sheet';

/** Level, stars, talent and equipment, and how far each has to grow for its activations. */
const NEEDS: Record<number, number[]> = {
  1: [20, 40, 60, 80, 100],
  2: [4, 6, 8, 10],
  3: [4, 8, 12],
  4: [2, 4, 6, 8, 10],
};

/** What a lent partner gains when one of his values has grown so far. Each activation holds all before it. */
export default sheet<RowOf<'dragonWarriorActivate'>>(
  Object.entries(NEEDS).flatMap(([kind, needs]) =>
    needs.map((need, i) => {
      const level = i + 1;
      return {
        id: 100 * Number(kind) + level,
        kind: Number(kind),
        need,
        level,
        hp: 400 * level,
        att: 40 * level,
        phyDef: 20 * level,
        magDef: 20 * level,
      };
    }),
  ),
);
