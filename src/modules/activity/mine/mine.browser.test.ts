import { expect, it } from 'vitest';
import { FlyResView } from '@/component/message/flights';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../test/play';

const STONE = 33200001;

it('digs from the main view: the counter waits for the stones, and the ring climbs through each level', async () => {
  const game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature26001'));
  await game.waitFor('goldPick');
  await game.press('挖到礦', '16');
  const before = GameData.itemData.getItemNum(STONE);
  await game.tap('goldPick');
  await game.tap('goldCollectBtn');
  await game.until(() => FlyResView.icons.length === 150, 'no stones fly');
  const now = GameData.itemData.getItemNum(STONE);
  const levels = new Set<string>();
  expect([now > before, game.text.includes(`${before}`)]).toEqual([true, true]);
  await game.until(() => {
    levels.add(/(\d)級/.exec(game.text)?.[1] ?? '');
    return game.text.includes(`+${now - before}`);
  });
  expect([[...levels].sort(), game.text]).toEqual([['0', '1'], expect.stringContaining('升級還需5鐵鎬')]);
});
