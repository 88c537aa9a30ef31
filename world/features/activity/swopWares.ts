/** The prayers of a day, and the points of the day that each asks for. */
export const prayers = [0, 20, 40, 60, 80].map((need, i) => ({ id: i + 1, num: i + 1, need }));

const wares: [award: number, num: number, aura: number, count: number][] = [
  [34000021, 5, 60, 2],
  [32400012, 5, 45, 3],
  [34000022, 3, 30, 5],
  [33200003, 1, 20, 5],
  [32000003, 5, 12, 10],
  [10100011, 20_000, 5, 20],
];

export const auraWares = (aura: number) =>
  wares.map(([id, num, price, count], i) => ({
    id: i + 1,
    order: i + 1,
    count,
    consumeItem: { id: aura, num: price },
    awards: [{ id, num }],
  }));
