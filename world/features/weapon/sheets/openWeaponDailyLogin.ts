import { type Goods, type RowOf, sheet } from '../../../game/sheet';

const goods = (id: number, num: number): Goods => ({ id, num });
const [ORE, JADE, COPPER, PICK, FORGE_STONE, FINE_STONE] = [
  210300001, 10100001, 10100011, 10300024, 32400011, 32400012,
];

export default sheet<RowOf<'openWeaponDailyLogin'>>(
  [
    [goods(ORE, 30), goods(COPPER, 10_000)],
    [goods(FORGE_STONE, 5)],
    [goods(PICK, 1), goods(JADE, 60)],
    [goods(ORE, 60)],
    [goods(FORGE_STONE, 10)],
    [goods(PICK, 2), goods(ORE, 60)],
    [goods(FINE_STONE, 3), goods(JADE, 200)],
  ].map((awards, i) => ({ id: i + 1, loginDay: i + 1, awards })),
  { awards: 'item' },
);
