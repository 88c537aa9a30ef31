import type { Goods } from '../../game/sheet';

const [JADE, COPPER, PILL, ORE, SCROLL] = [10100001, 10100011, 32000003, 32400011, 34000022];
const prizes: [id: number, num: number][] = [
  [JADE, 50],
  [PILL, 5],
  [COPPER, 50_000],
  [ORE, 10],
  [JADE, 200],
  [SCROLL, 2],
  [JADE, 500],
];

/** Seven awards for points, so many apart. */
export const dayAwards = (group: number, step: number) =>
  prizes.map(([id, num], i) => ({ id: group * 100 + i + 1, group, needNum: step * (i + 1), awardItem: { id, num } }));

/** Two packs for each day: one for nothing, one for jade. */
export const dayGifts = (group: number, days: number) =>
  Array.from({ length: days }, (_, i) => {
    const pack = (part: number, awardItem: Goods[], consumeItem?: Goods) => ({
      id: group * 1000 + (i + 1) * 10 + part,
      group,
      day: i + 1,
      awardItem,
      ...(consumeItem && { consumeItem }),
    });
    const [large, more] = [prizes[(i + 1) % prizes.length], prizes[(i + 3) % prizes.length]];
    return [
      pack(1, [{ id: COPPER, num: 10_000 * (i + 1) }]),
      pack(
        2,
        [large, more].map(([id, num]) => ({ id, num: num * 2 })),
        { id: JADE, num: 60 + 20 * i },
      ),
    ];
  }).flat();
