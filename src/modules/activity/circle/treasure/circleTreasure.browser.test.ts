import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../../test/play';
import { enterScene, sceneOf, soon, tapGround } from '../../../../../test/sluice';
import { CircleActivityView } from '../CircleActivityView';

const [FERRY, KEEPER] = [1001, 10619708];
const { circleTreasureData: hunt } = GameData;

it('leads from the hub by the compass to a mound, and lists what lay in it', async () => {
  const game = await play('player', { whole: true });
  await enterScene(game, FERRY);
  expect(sceneOf(game).scene!.pointMap[KEEPER].available).toBe(true);
  await game.tap(await game.waitFor('feature31008'));
  await game.waitFor('tabList');
  game.all(CircleActivityView)[0].scrollTo(GameData.featureData.getFeature(FeatureId.TREASURE_HUNT), true);
  await game.tap(await game.waitFor('feature3100807'));
  await game.tap(await game.waitFor('pathBtn'));
  await game.tap(await game.waitFor('compassBtn'));
  await soon(game, () => game.text.includes('寶物在'), 'the compass told nothing');
  await soon(game, () => !game.shows('pointer'));

  const [{ pointX, pointY }] = hunt.getAvailableTreasures(FERRY);
  await tapGround(game, pointX, pointY);
  await soon(game, () => game.shows('offerBtn'), 'the mound was never reached');
  await game.tap('offerBtn');
  await soon(game, () => game.shows('heavyBtn'), 'nothing was dug up');
  await game.tap('heavyBtn');
  await soon(game, () => game.shows('okBtn'), 'nothing was revealed');
  expect(AwardResultView.isShown()).toBe(false);
  await game.tap('okBtn');
  await game.until(() => AwardResultView.isShown(), 'no awards came');
  expect([hunt.recordList.length, hunt.getAvailableTreasures(FERRY).length]).toEqual([1, 7]);
  expect(GameData.profile.getCd(CounterId.TREASURE_DIGS).getValue()).toBe(4);
});
