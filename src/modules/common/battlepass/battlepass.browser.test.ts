import { expect, it, vi } from 'vitest';
import { JADE } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { SDKManager } from '@/platform/SDKManager';
import type { Game } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { settleOrder } from '../../../../world/features/shop/payments';
import { BattlePassCmd } from '../commands';
import { BattlePassAwardViewItem } from './BattlePassAwardViewItem';

const { battlePassData: pass, featureData, itemData } = GameData;

const dots = () => [501701, 501702].map((id) => featureData.getFeature(id).displayTipNum);

async function claim(game: Game, level: number, track: 'freeList' | 'paidList' = 'freeList') {
  const row = game
    .all(BattlePassAwardViewItem)
    .find((one) => !one.isPreview && one.dataSource?.template.level === level);
  await game.tap(row![track].cells[0]);
  await game.pass(1000);
  await game.tapAt(360, 200);
  await game.rest();
}

it('takes awards, rises by a quest, by jade and by money, and begins anew with the season', async () => {
  const game = await showSample({ from: 'scene' });
  if (!game.shows('feature5017')) await game.tapInTurn('更多');
  await game.tapInTurn('feature5017');
  for (const level of [5, 6, 7]) await claim(game, level);
  expect([pass.baseReceives, pass.highReceives, dots()]).toEqual([[1, 2, 3, 4, 5, 6, 7], [], [0, 0]]);

  await game.press('達成任務', '78000110');
  expect(dots()).toEqual([0, 1]);
  await game.tapInTurn('levelAddBtn', '領取');
  expect([pass.battlePassLevel, pass.battlePassExp, dots()]).toEqual([8, 90, [1, 0]]);

  const jade = itemData.getItemNum(JADE);
  await game.tapInTurn('feature501701', 'levelBuyBtn', 'buyBtn');
  expect([pass.battlePassLevel, jade - itemData.getItemNum(JADE), game.shows('buyBtn')]).toEqual([9, 100, false]);

  const sdk = vi.spyOn(SDKManager, 'pay').mockImplementation(() => {});
  await game.tapInTurn('buyHighBtn', 'buyBtn');
  expect(sdk).toHaveBeenCalledOnce();
  settleOrder(game.world, `${GameData.profile.id}-1`);
  await game.pass(2000);
  await claim(game, 1, 'paidList');
  expect([pass.battlePassLevel, pass.highReceives, game.shows('buyHighBtn')]).toEqual([19, [1], false]);

  game.world.advance(pass.stopTime - game.world.clock.now() + 1000);
  await game.rest();
  expect([pass.battlePassLevel, pass.baseReceives, game.shows('buyHighBtn')]).toEqual([1, [], true]);
  expect(pass.getQuestsList(2).filter((quests) => quests.isFinished())).toEqual([]);
});

it('sells no level beyond the highest', async () => {
  const game = await showSample({ open: BattlePassCmd, taps: ['levelBuyBtn', '最大', 'buyBtn', 'levelBuyBtn'] });
  expect([pass.battlePassLevel, game.shows('buyBtn'), pass.getBattlePassAward(10)]).toEqual([50, false, []]);
});
