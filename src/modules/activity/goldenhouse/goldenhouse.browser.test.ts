import { expect, it } from 'vitest';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../test/play';
import { GoldenHouseSelectView } from './GoldenHouseSelectView';
import { GoldenHouseViewItem } from './GoldenHouseViewItem';

const data = GameData.goldenHouseData;

it('asks for a big award first, draws once a tap, and shows what it has brought also to who leaves', async () => {
  const game = await play('player', { whole: true });
  await game.tapInTurn('feature31012', 'oneBtn');
  await game.waitForText('請選擇大獎');
  await game.tap(game.all(GoldenHouseViewItem).find(({ isBig }) => isBig)!);
  await game.waitFor('affirmBtn');
  const [{ grid }] = game.all(GoldenHouseSelectView);
  await game.tap(grid.cellOf(({ key }) => key === 2)!);
  await game.tap('affirmBtn');
  await game.until(() => data.selectBigAwardId > 0, 'nothing was chosen');
  await game.press('黃金屋下次抽中 (第幾格)', '1');
  await game.tap('oneBtn');
  await game.tap('oneBtn');
  await game.pass(800);
  expect([data.lotteryCount, AwardResultView.isShown()]).toEqual([13, false]);
  await game.tap('returnBtn');
  await game.until(() => AwardResultView.isShown(), 'no awards came');
  await game.pass(2000);
  await game.tapAt(360, 60);
  await game.tapInTurn('feature31012', 'shopBtn', 'backBtn', 'returnBtn');
  await game.waitFor('feature31012');
});
