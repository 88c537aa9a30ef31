import { type RowOf, sheet } from '../../../game/sheet';

/** `from` and `to`: what it usually weighs, in 斤. `often`: how often it bites, beside the others of its water. */
export type FishRow = RowOf<'fish'> & { from: number; to: number; often: number };

const [LIGHT, STRONG, WILD] = [1, 2, 3];
const pair = (key: number, value: number) => ({ key, value });

/** How a large one fights: quick hands land most, and the rarest are hard. */
const fights = {
  [LIGHT]: { weight: LIGHT, gapPercent: 30, speed: pair(45, 40), catchSpeed: pair(24, 9) },
  [STRONG]: { weight: STRONG, gapPercent: 25, speed: pair(50, 46), catchSpeed: pair(22, 12) },
  [WILD]: { weight: WILD, gapPercent: 19, speed: pair(56, 54), catchSpeed: pair(20, 14) },
};

const fish = (
  id: number,
  name: string,
  color: number,
  fight: keyof typeof fights,
  [from, to]: [number, number],
  often: number,
  more: RowOf<'fish'> = {},
): FishRow => ({
  id,
  name,
  color,
  from,
  to,
  often,
  itemTemplateId: 190100000 + id,
  price: 3 + color * 2,
  loseTime: 20,
  awardItem: { id: 10100001, num: 10 * color },
  ...fights[fight],
  ...more,
});

/** For the festival's kitchen. */
const festive = (id: number, name: string, color: number): FishRow =>
  fish(id, name, color, LIGHT, [1, 3], 8 - color, { itemTemplateId: 220100000 + id, hidePhoto: true });

export default sheet<FishRow>(
  [
    fish(1, '青鱗鯽', 1, LIGHT, [0.4, 1.8], 10),
    fish(2, '柳葉白條', 1, LIGHT, [0.2, 0.9], 10),
    fish(3, '錦尾鯉', 2, LIGHT, [1.5, 6], 7),
    fish(4, '墨鬚鯰', 2, STRONG, [2, 9], 6),
    fish(5, '燈腹鱖', 4, STRONG, [1.2, 5], 2, { special: true }),
    fish(6, '蘆花鱧', 2, LIGHT, [1, 5.5], 8),
    fish(7, '金線魴', 3, STRONG, [1.5, 7], 5),
    fish(8, '鐵頭鱅', 3, STRONG, [6, 22], 4),
    fish(9, '月牙鱘', 5, WILD, [12, 48], 1),
    fish(10, '霜翅鰉', 5, WILD, [20, 90], 1),
    fish(11, '龍鬚鯤', 6, WILD, [40, 160], 1),
    festive(21, '紅封鯉', 2),
    festive(22, '年餘鰱', 3),
    festive(23, '爆竹蝦', 3),
    festive(24, '元寶蟹', 5),
    fish(12, '無影魚', 4, WILD, [0.1, 0.3], 1, { hidePhoto: true }),
  ],
  { itemTemplateId: 'item', awardItem: 'item', weight: 'fishWeight' },
);
