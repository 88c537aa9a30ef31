import { expect, it } from 'vitest';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { ChatCmd } from '../../common/commands';

const { mergeSwop, openSwop } = GameData.profile.activityData;
const has = (id: number) => GameData.itemData.getItemNum(id);

async function closeAwards(game: Game) {
  await game.until(() => AwardResultView.isShown(), 'no awards came');
  await game.rest();
  await game.tapAt(360, 60);
  await game.rest();
}

it('leads from the scene to a prayer, to the box and its aura, and to an award', async () => {
  const game = await showSample({ from: 'scene', taps: ['feature31003'] });
  expect(game.text).toContain('本次可祈福');
  game.world.faults.aim('refuse', openSwop.rules.methods.wish);
  await game.tap('swopBtn');
  await game.rest();
  await game.tap('swopBtn');
  await game.rest();
  expect(game.text).toContain('本次祈福需達到20點活躍');

  await game.tap('feature3100302');
  await game.rest();
  await game.tapInTurn('兌換', '確定');
  await closeAwards(game);
  expect([has(openSwop.rules.aura), openSwop.countTaken(openSwop.awards[0])]).toEqual([0, 1]);

  await game.tap('feature3100301');
  await game.rest();
  for (const id of openSwop.blessings) await game.press('給物品 (id 數量)', `${id} 1`);
  await game.tap('openBtn');
  await closeAwards(game);
  await game.tap('closeBtn');
  await game.rest();
  expect([openSwop.isBoxOpened, has(openSwop.rules.aura) > 0, game.shows('openBtn')]).toEqual([true, true, false]);
});

it('asks others for the blessing that is missing, and answers them from the chat', async () => {
  const game = await showSample({ from: 'scene', taps: ['feature5024', 'feature502402', 'blessing34000213'] });
  await game.tap('世界求助');
  await game.rest();
  expect(game.text).toContain('（我）');
  await game.press('別人回應合服賜福');
  await game.rest();
  expect([has(34000213), game.text.includes('（我）')]).toEqual([1, false]);

  await game.press('給物品 (id 數量)', `${mergeSwop.blessings[1]} 1`);
  await game.press('別人求合服賜福');
  await game.open(ChatCmd);
  await game.tap('交換');
  await game.rest();
  expect(mergeSwop.blessings.map(has)).toEqual([2, 1, 1, 1, 2]);
});
