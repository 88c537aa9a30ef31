import { afterEach, beforeEach, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../world/playGame';
import { FightElfView } from './FightElfView';
import { WarriorUpBossFightTitleView } from './WarriorUpBossFightTitleView';

const CAT = 110100001;

beforeEach(() => playGame('player').then(() => {}));
afterEach(() => Facade.reset());

it.each([
  ['a spirit', 2, true, [true, CAT]],
  ['a free place', 1, true, [true, undefined]],
  ['a place that lies face down', 2, false, [false, CAT]],
])('tells of %s on a press only if it may be seen', (_, pos, shown, expected) => {
  const slot = new FightElfView();
  slot.dataSource = GameData.elfData.createElfPositionList([{ pos: 2, templateId: CAT }], shown)[pos - 1];
  expect([slot.mouseEnabled, (slot.tooltipData as { templateId: number } | null)?.templateId]).toEqual(expected);
});

it("names the enemy on the left of a boss's title bar", () => {
  const record = new FightRecord();
  record.setData({ id: 1, type: 24, attacker: { name: '青梧', fc: 900 }, defender: { name: '山君', fc: 1200 } });
  const bar = new WarriorUpBossFightTitleView();
  bar.setData(record);
  const texts = (sprite: Sprite) =>
    (sprite.graphics.cmds as readonly { x?: number; text?: { text: string } }[]).filter(({ text }) => text);
  const fromLeft = texts(bar.getChildAt(0)).sort((a, b) => a.x! - b.x!);
  expect(fromLeft.map(({ text }) => text!.text)).toEqual(['山君', '敵方', '我方', '青梧']);
  expect([bar.leftFc, bar.rightFc].map((fc) => texts(fc).at(-1)!.text!.text)).toEqual(['1200', '900']);
});
