import { expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { DAILY_POINTS } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import * as services from '@/model/service/services';
import { LocalValues } from '@/utils/LocalValues';
import { DAY } from '@/utils/spans';
import { NOON } from '.';
import { playGameIn } from './playGame';
import { needRow, rowsOf } from './sheets';
import { lookAtAll } from './shell/lookedAt';

const [STAR_SAND, GOAL_POINTS, VIP_EXPERIENCE] = [34000020, 10100034, 10100031];

/** Of all that is open, and of the entries at the top alone. */
function shareOfDots() {
  const open = GameConfig.getSheetList('feature', 'id')
    .map(({ id }) => GameData.featureData.getFeature(id))
    .filter((feature) => feature.open);
  return [open, open.filter(({ parent }) => !parent?.getTemplate())].map(
    (features) => features.filter(({ displayTipNum }) => displayTipNum > 0).length / features.length,
  );
}

it('lets one feature in five wait for who plays every day, and brings more with each morning', async () => {
  lookAtAll({ getItem: LocalValues.get, setItem: LocalValues.set }, NOON);
  const game = await playGameIn({ everyday: true }, 'player', ...Object.values(services));
  const evening = shareOfDots();
  for (const share of evening) {
    expect(share).toBeGreaterThan(0.1);
    expect(share).toBeLessThan(0.25);
  }
  const { bag, profile } = game.player;
  const taken = rowsOf('vitalityAward').filter(({ id }) => profile.simpleData.dailyAward.includes(id));
  expect(taken).not.toEqual([]);
  for (const { needNum } of taken) expect(bag.count(DAILY_POINTS)).toBeGreaterThanOrEqual(needNum!);
  const goals = rowsOf('sevenDaysAward').filter(({ id }) => profile.activityData.sevenDaysAwardReceiveds?.includes(id));
  expect(bag.count(GOAL_POINTS)).toBeGreaterThanOrEqual(Math.max(...goals.map(({ needNum }) => needNum!)));
  expect(bag.count(VIP_EXPERIENCE)).toBeGreaterThanOrEqual(needRow('vip', profile.vip).exp!);

  game.world.advance(DAY);
  await game.settle();
  for (const [i, share] of shareOfDots().entries()) expect(share).toBeGreaterThan(evening[i] * 1.3);

  // He has had his day, and a new login doesn't live it for him.
  game.world.step(() => game.player.bag.give([{ id: STAR_SAND, num: 7 }]));
  await game.logInAnew();
  expect(game.player.bag.count(STAR_SAND)).toBe(7);

  await game.press('item', '各種物品給滿');
  expect(game.player.bag.count(STAR_SAND)).toBeGreaterThan(7);
});
