import { expect, it } from 'vitest';
import { play } from '../../../../test/play';

it('takes its question along when the activity ends', async () => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature24001', '290NT$');
  await game.waitForText('錢莊僅能選擇其中一檔購買');
  await game.press('結束活動', '3015');
  await game.rest();
  expect([game.text.includes('錢莊僅能選擇'), game.shows('yesBtn')]).toEqual([false, false]);
});
