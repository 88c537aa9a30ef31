import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { credit } from '../../../../../world/features/shop/payments';
import { playGameIn } from '../../../../../world/playGame';
import { needRow } from '../../../../../world/sheets';
import { AreaActivityService } from '../AreaActivityService';
import { FestivalFortuneService } from './FestivalFortuneService';

const PAYS_100 = 1004;

/** A Wednesday in the server's time zone. */
const NOON = Date.UTC(2027, 0, 6, 4);
const { festivalData, featureData, profile } = GameData;
const { fortune } = festivalData;
const dot = () => featureData.getFeature(FeatureId.FESTIVAL_FORTUNE).displayTipNum;

async function start() {
  const game = await playGameIn({ now: NOON }, 'player', AreaActivityService, ItemService, FestivalFortuneService);
  await game.settle();
  return { ...game, service: Facade.getService(FestivalFortuneService) };
}

it('lets the player into a pool for each chance, and has his result after the draw', async () => {
  const { service, settle, press, world } = await start();
  const [grand, other] = fortune.fortuneAwardList;
  const chances = () => profile.getCd(CounterId.FORTUNE_DRAWS).getValue();
  expect([chances(), fortune.fortuneLogList.length]).toEqual([1, 3]);

  service.festivalFortuneSelect(grand);
  await settle();
  service.festivalFortuneSelect(other);
  await settle();
  expect([grand.selected, grand.selectNum, other.selected, chances()]).toEqual([true, 87, false, 0]);

  for (let i = 0; i < 5; i++) await press('festivalRO', '到下個抽獎時刻');
  await settle();
  expect([service.hasFortuneResult(), dot()]).toEqual([true, 1]);
  service.festivalFortuneReceiveAward();
  await settle();
  expect([service.hasFortuneResult(), dot()]).toEqual([false, 0]);

  // He was away over midnight: of an empty pool the server says nothing.
  world.online[0].push(65921, { awardList: [{ id: grand.id }], logList: null });
  await settle();
  expect([grand.selected, grand.selectNum]).toEqual([false, 0]);
});

it('knows from the login on which quests are ready, and which were handed in today', async () => {
  const game = await start();
  game.world.step(() => credit(game.player, needRow('shopItem', PAYS_100), 1));
  await game.logInAnew();
  await game.settle();
  // One for the day's chance, and one for the first quest.
  expect(dot()).toBe(2);

  game.service.festivalFortuneQuestReceive(1);
  await game.settle();
  await game.logInAnew();
  await game.settle();
  expect(fortune.fortuneQuestList.map(({ isReceived }) => isReceived)).toEqual([true, false, false]);
});
