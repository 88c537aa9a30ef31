import { expect, it } from 'vitest';
import { JADE } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../test/play';

const jade = () => GameData.itemData.getItemNum(JADE);

it('pays jade for jade until no draw is open, and shows what was won also to who leaves', async () => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature31011');
  const before = jade();
  await game.tap('startBtn');
  await game.tap('startBtn');
  await game.rest();
  expect(GameData.profile.activityData.fortuneCat.fortuneCatNum).toBe(1);
  expect(jade()).toBeGreaterThan(before);
  await game.tap('closeBtn');
  await game.waitForText('獲得');
  await game.tapAt(360, 60);
  await game.tapInTurn('feature31011', 'startBtn');
  await game.pass(3500);
  await game.tapAt(360, 60);
  await game.rest();
  expect([game.shows('startBtn'), game.shows('offImg')]).toEqual([false, true]);
  expect(game.text).toContain('可再招財');
});
