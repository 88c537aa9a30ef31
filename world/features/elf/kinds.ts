import type { Element } from '../../art/tokens';

/** One line a kind of spirit. Its item, its stars and its skills follow from it. */
export interface Kind {
  id: number;
  name: string;
  color: number;
  assets: number;
  element: Element;
  magic: boolean;
  attRate: number;
  stars: number;
  /** The last star before those that its awakening leads to. */
  awakensFrom?: number;
  skill: string;
  desc: string;
}

type Line = [
  name: string,
  color: number,
  element: Element,
  attRate: number,
  stars: number,
  skill: string,
  desc: string,
];

const lines: Line[] = [
  ['燈火貓', 3, 'fire', 1, 5, '尾上燈火', '只在夜裡出沒，尾巴上有一點火。'],
  ['渡口狸', 4, 'water', 1, 5, '覆舟雨', '替人看船，收一尾小魚。'],
  ['餘燼狐', 5, 'fire', 1.1, 11, '死灰復焰', '火滅了以後，牠才出來。'],
  ['蘆花雀', 3, 'wood', 0.9, 3, '蘆風', '蘆花飛起來的時候，有一朵會自己拐彎。'],
  ['井底蟾', 3, 'earth', 1.05, 5, '銅錢崩', '收著所有掉進井裡的錢，說是替人保管。'],
  ['墨池鯉', 4, 'water', 1.05, 10, '潑墨冰', '在洗筆的池子裡長大，游過的地方都成了字。'],
  ['搗藥兔', 4, 'metal', 0.95, 5, '月下杵', '藥搗了一千年，還沒想起方子。'],
  ['霽山鹿', 5, 'wood', 1.2, 10, '雨霽雷', '雨停的那一刻，角上的花就開了。'],
];

const FIRST = 110100001;
const FIRST_FIGURE = 520101;
export const [CAT, BADGER, FOX, SPARROW, TOAD, CARP, HARE, DEER] = lines.map((_, i) => FIRST + i);
const PHYSICAL = [FOX, TOAD, HARE];

export const kinds: Kind[] = lines.map(([name, color, element, attRate, stars, skill, desc], i) => {
  const id = FIRST + i;
  const kind = { id, name, color, element, attRate, stars, skill, desc };
  return { ...kind, assets: FIRST_FIGURE + i, magic: !PHYSICAL.includes(id), ...(id === FOX && { awakensFrom: 5 }) };
});

export const starsOf = ({ stars }: Kind) => Array.from({ length: stars }, (_, i) => i + 1);
export const skillOf = ({ id }: Kind, star: number) => 71000 + (id - FIRST) * 100 + star;

export const [JADE, COPPER, EXPERIENCE] = [10100001, 10100011, 10100111];
/** What stars and stages of the awakening take. */
export const [MARROW, BLOSSOM] = [34011001, 34011002];
/** The first is used wherever the player stands; the second shows a place. */
export const [FOREST_MAP, MARSH_MAP] = [130100001, 130100002];
