/*
 * Checks how fighters are ordered from back to front, and where a clip is put in between. The
 * field helper builds a layer from a list of numbers, with real formations and figures on their
 * cells. The first group sorts that layer and reads the names back; the second asks for child
 * indexes without moving anything.
 */
import { describe, expect, it } from 'vitest';
import { FightWarriorView } from '@/component/fight/FightWarriorView';
import { Sprite } from '@/engine';
import { FightFormation } from '@/model/meta/fight/FightFormation';
import { arrangeFighters, ORDER_COLUMNS, ORDER_ROWS, ORDER_USUAL } from './depthOrder';
import {
  getWarriorDownIndex,
  getWarriorLineUponIndex,
  getWarriorMaxIndex,
  getWarriorMinIndex,
  getWarriorUponIndex,
} from './effectPlace';

/** Children of a layer by their names: a side and a cell as 84 or 40, and 0 for a clip. */
function field(...children: number[]) {
  // 84 gives side 8 and cell 4; 0 belongs to neither side, so it finds no fighter below and
  // becomes a plain sprite.
  const layer = new Sprite();
  const fighters: Record<number, FightWarriorView> = {};
  for (const side of [8, 4]) {
    const formation = new FightFormation();
    const ids = children.filter((id) => Math.floor(id / 10) === side);
    formation.setData({ warriorList: ids.map((id) => ({ id, templateId: 0, pos: id % 10 })) }, side);
    for (const warrior of formation.warriorList) {
      fighters[warrior.id] = Object.assign(new FightWarriorView(), { warrior });
      fighters[warrior.id].standOnCell();
    }
  }
  for (const id of children) layer.addChild(fighters[id] ?? new Sprite());
  const arranged = (order: number) => {
    arrangeFighters(Object.values(fighters), order);
    return layer.children.map((child) => (child as FightWarriorView).warrior?.id ?? 0);
  };
  return { layer, fighters, arranged };
}

describe('from the back to the front', () => {
  const lineUp = [80, 82, 86, 88, 40, 42, 46, 48];

  it.each([
    ['by place', ORDER_USUAL, [48, 46, 42, 40, 82, 80, 88, 86]],
    ['by rows', ORDER_ROWS, [48, 46, 42, 40, 82, 80, 88, 86]],
    ['by columns', ORDER_COLUMNS, [48, 42, 46, 40, 82, 88, 80, 86]],
  ])('%s', (_, order, expected) => {
    expect(field(...lineUp).arranged(order)).toEqual(expected);
  });

  it('keeps a row together while one of it has run out', () => {
    const { fighters, arranged } = field(80, 82, 40);
    // By place his y of 0 sends him to the very back; by rows his cell still decides, so he stays
    // beside 82.
    fighters[80].y = 0;
    expect([arranged(ORDER_USUAL), arranged(ORDER_ROWS)]).toEqual([
      [80, 40, 82],
      [40, 82, 80],
    ]);
  });

  it('puts who rests behind, and the later of two runners in front', () => {
    const { fighters, arranged } = field(40, 48, 86);
    // Resting is asked first and beats place. Then depth 3 against 5 puts 48 in front, though by
    // place he would stand behind 40.
    fighters[86].warrior!.action = 'pause';
    fighters[40].depth = 3;
    fighters[48].depth = 5;
    expect(arranged(ORDER_USUAL)).toEqual([86, 40, 48]);
  });
});

// For the whole row, 83 and 85 lie at 1 and 3: under them is 1, and over them is 4, moved on to 5,
// right under 86. For the empty cell after two, 83 at 0 gives 1 as the place under, and the next
// fighter from there is 84 at 3.
describe('a clip passes', () => {
  it.each<[string, number[], 'row' | 'col', number, [under: number, over: number]]>([
    ['a whole row', [0, 83, 0, 85, 0, 86], 'row', -1, [1, 5]],
    ['the one on its cell', [83, 0, 84, 0, 85], 'row', 4, [2, 3]],
    ['an empty cell between two', [0, 83, 0, 0, 85], 'row', 4, [4, 4]],
    ['an empty cell after two', [83, 0, 0, 84], 'row', 5, [1, 3]],
    ['an empty cell of our column', [0, 81, 0], 'col', 4, [2, 3]],
    ['an empty cell of theirs', [0, 41, 0], 'col', 4, [1, 1]],
  ])('%s', (_, children, line, pos, expected) => {
    const { fighters } = field(...children);
    const one = fighters[children.find(Boolean)!];
    const places = [getWarriorDownIndex, getWarriorLineUponIndex].map((find) => find(fighters, one, line, pos));
    expect(places).toEqual(expected);
  });

  it('under everybody, over a side, and over who strikes', () => {
    const { layer, fighters } = field(0, 40, 41, 0, 80, 0, 81);
    expect(getWarriorMinIndex(layer)).toBe(1);
    expect(getWarriorMaxIndex(layer, 4)).toBe(3);
    // Over 40 alone is 2, right under 41. With 80 at 4 as the striker the search starts at 5 and
    // stops under 81, at 6.
    expect([getWarriorUponIndex(layer, fighters[40]), getWarriorUponIndex(layer, fighters[40], fighters[80])]).toEqual([
      2, 6,
    ]);
  });
});
