import { type RowOf, sheet } from '../../../game/sheet';

const figure = (id: number, url: string, bones = true): RowOf<'assets'> => ({ id, url, bones });
/** Those of the protagonist, who takes up other weapons. */
const own = [110101, 110102, 110103];
const several = (from: number, count: number, make: (id: number) => RowOf<'assets'>) =>
  Array.from({ length: count }, (_, i) => make(from + i));

/** Figures with a place of their own on every screen that shows heroes large. */
const placed = [110101, 110104];
const screens = ['photo', 'warriorForm', 'starUpgrade', 'warriorLottery', 'lotteryInfo', 'favor', 'dialogue'];
const bonesConfig = { offsetMap: Object.fromEntries(screens.map((name) => [name, { x: 0, y: 0, scale: 100 }])) };

/** Figures. The name says what they are: see `world/art/being.ts`. 110101 is the face of those who have none yet. */
export default sheet<RowOf<'assets'>>([
  ...several(110101, 60, (id) => ({
    ...figure(id, `hero_${id}`),
    ...(own.includes(id) && { bareUrl: `bare_${id}` }),
    ...(placed.includes(id) && { bonesConfig }),
  })),
  ...several(210101, 40, (id) => figure(id, `hero_${id}`, false)),
  ...several(410101, 10, (id) => figure(id, `brute_${id}`)),
  ...several(420101, 10, (id) => figure(id, `serpent_${id}`)),
  ...several(430101, 10, (id) => figure(id, `weaver_${id}`)),
  ...several(440101, 10, (id) => figure(id, `wraith_${id}`)),
  ...several(510101, 30, (id) => figure(id, `gu_${id}`, id !== 510106)),
  ...several(520101, 20, (id) => figure(id, `spirit_${id}`, false)),
  figure(4560101, 'hero_4560101'),
  figure(610101, 'thing_chest', false),
  figure(610102, 'thing_ore', false),
  figure(610103, 'thing_herb', false),
  figure(610104, 'thing_lantern', false),
  figure(610105, 'thing_sluice_chest', false),
  figure(610106, 'thing_darkLamp', false),
  figure(610107, 'thing_litLamp', false),
  figure(610108, 'thing_oldReeds', false),
]);
