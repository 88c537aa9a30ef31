/*
 * Plays the three careers against a simulated world, the fisher above all, and checks what the
 * client's data, tip dots and notices look like afterwards. Before each test a game is started and
 * a spy is hooked to the four notices that can answer a pull. A test then sends requests through
 * the service, lets `game.settle()` bring the answers in, and moves the world's clock where
 * waiting matters. The expected counts build on the player's starting state, such as 21 fish in
 * the basket.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { FishGroundTemplate } from '@/conf/career/career';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { CareerInfo } from '@/model/meta/career/CareerInfo';
import { FarmLand } from '@/model/meta/career/FarmLand';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { DateUtil } from '@/utils/DateUtil';
import { visitOf } from '../../../../../world/features/pve/scenes';
import { hand, take } from '../../../../../world/features/quests/quests';
import { playGameIn } from '../../../../../world/playGame';
import { CareerService } from './CareerService';
import { FarmerService } from './FarmerService';
import { FisherService } from './FisherService';
import { HunterService } from './HunterService';

const [FERRY, POND] = [101, 102];
const LANTERN_FISH = 5;
const COIN = 10100029;

/**
 * These objects are fetched once and used by all the tests, so a login has to fill them in place.
 * FisherService keeps its `info` in the same way.
 */
const { careerData, featureData, itemData } = GameData;
const { fisherInfo } = careerData;
const fisher = () => Facade.getService(FisherService);
const basket = () => itemData.getItemPack(20);
const dots = (...ids: number[]) => ids.map((id) => featureData.getFeature(id).displayTipNum);

let game: Awaited<ReturnType<typeof playGameIn>>;
const heard = vi.fn();
beforeEach(async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  heard.mockClear();
  // Must come before the login, which already works out the dots. With 0 stored, a record time
  // above 0 counts as unseen and lights the log's dot.
  GameData.setLocalValue('fishLogTime', 0);
  GameData.setLocalValue('LOCAL_FISHER_DAILY_TIP', 0);
  game = await playGameIn(
    { terse: true },
    'player',
    ItemService,
    CareerService,
    FisherService,
    HunterService,
    FarmerService,
  );
  // FISH_START is left out, so `news()` holds nothing but the outcomes of pulls and can be
  // compared as a whole.
  for (const name of ['FISH_AWARD', 'FISH_BITE_OVER', 'FISH_CATCH_LOSE', 'FISH_GAME_START'] as const) {
    Facade.addNotify(name, heard, ({ data }) => heard(name, data));
  }
});

/** Throws the line, and pulls so long after the bite. */
async function cast(ground: number, after: number) {
  // `startFish` merely sends the ground's id, so the current ground has to be set by hand.
  fisherInfo.currentGroundId = ground;
  fisher().startFish(ground);
  await game.settle();
  // The bite time is known once answer 1632 has been settled. If the bite is 3000 ms away and
  // `after` is 200, the clock moves 3200 ms.
  game.world.advance(fisherInfo.currentFishBiteTime - DateUtil.now() + after);
  fisher().catchFish();
  // The second pull goes out while the first is still unanswered. It must not lead to a second
  // outcome, which the exact lists of notices below would reveal.
  fisher().catchFish();
  await game.settle();
}

const news = () => heard.mock.calls.map(([name]) => name);

it('lists the waters of every day, without that of the contest', () => {
  const listed = fisherInfo.fishGroundList.map(({ templateId }) => templateId);
  expect([listed.includes(FERRY), listed.includes(FishGroundTemplate.CONTEST_ID)]).toEqual([true, false]);
  // The contest's ground can still be looked up by its id. The dot for the grounds is worked out
  // from the list, so this one has no part in it.
  expect(fisherInfo.allFishGroundMap[FishGroundTemplate.CONTEST_ID]).toBeDefined();
});

it('has nothing left to fill at the top level', () => {
  const levels = [
    GameConfig.getFisherLevelTemplate,
    GameConfig.getHunterLevelTemplate,
    GameConfig.getFarmerLevelTemplate,
  ];
  // Level 9 still needs 1100, while level 10 is the top and needs 0. The getters are called
  // detached from GameConfig, so they can't rely on `this`.
  expect(levels.map((find) => [9, 10].map((level) => find(level)!.getNeededExp()))).toEqual(Array(3).fill([1100, 0]));
});

describe('a cast', () => {
  it('lands a fish, and tells the level from before it', async () => {
    await game.press('career', '下一條魚 (id)', String(LANTERN_FISH));
    // A large fish would answer the pull with FISH_GAME_START instead of an award.
    await game.press('career', '下一條是小魚');
    // Copies the numbers before the cast, because the career's own entry moves on with the catch.
    const { level, exp } = careerData.getCareerByType(1)!;
    await cast(FERRY, 200);
    expect(heard.mock.calls).toEqual([['FISH_AWARD', { item: expect.anything(), isNew: true }]]);
    const { item } = heard.mock.calls[0][1];
    expect([item.template.target, item.instance.weight, basket().itemCount]).toEqual([
      LANTERN_FISH,
      fisherInfo.fishWeightInfo[LANTERN_FISH],
      22,
    ]);
    // `setFishAward` copies level and experience from the career data when the catch arrives. They
    // must still be the old ones then, so the experience gained has to come in after the catch.
    expect([fisherInfo.currentLevel, fisherInfo.currentExp]).toEqual([level, exp]);
    expect(careerData.getCareerByType(1)!.exp).toBe(exp + GameConfig.getFisherLevelTemplate(level)!.fishExp);
    // It was the last one that the ferry's photo lacked.
    expect([fisherInfo.allFishGroundMap[FERRY].canActivate(), ...dots(FeatureId.FISHING_GROUNDS)]).toEqual([true, 1]);
    fisher().activeFishPlacePhoto(fisherInfo.allFishGroundMap[FERRY]);
    await game.settle();
    expect(fisherInfo.allFishGroundMap[FERRY].actived).toBe(true);
  });

  it('comes to nothing when the player pulls too late', async () => {
    // At 1600 ms after the bite the fish is gone, whereas 200 ms is in time. `endCast` then resets
    // the bite time to 0, and the basket stays at 21.
    await cast(FERRY, 1600);
    expect([news(), fisherInfo.currentFishBiteTime, basket().itemCount]).toEqual([['FISH_BITE_OVER'], 0, 21]);
  });

  // The limit lies somewhere between 19 and 23 seconds. A win in time brings the basket from 21 to
  // 22; a late one leaves it alone.
  it.each([
    [19, 'FISH_AWARD', 22],
    [23, 'FISH_CATCH_LOSE', 21],
  ])('ends a struggle that was won after %i s with %s', async (seconds, end, count) => {
    await game.press('career', '下一條是大魚');
    await cast(FERRY, 200);
    expect([news(), fisherInfo.currentFishId > 0]).toEqual([['FISH_GAME_START'], true]);
    game.world.advance(seconds * 1000);
    fisher().catchBigFish();
    await game.settle();
    // FISH_GAME_START is still first in the list, so the last notice is the one that tells the
    // end.
    expect([news().at(-1), fisherInfo.currentFishId, basket().itemCount]).toEqual([end, 0, count]);
  });

  it('loses some of the fish that are too strong for the fisher', async () => {
    // The outcome varies, so it casts until both kinds have been heard, 40 times at most. The
    // small fish is asked for anew before each cast.
    for (let i = 0; i < 40 && new Set(news()).size < 2; i++) {
      await game.press('career', '下一條是小魚');
      await cast(POND, 100);
    }
    expect(new Set(news())).toEqual(new Set(['FISH_AWARD', 'FISH_CATCH_LOSE']));
  });
});

describe('the basket', () => {
  it('reminds of selling from the 21st fish on', async () => {
    // The 2 is one level award waiting plus one for the full basket, since 21 is more than 20.
    // After one sale 20 > 20 is false, which leaves 1.
    expect([fisherInfo.hasFlag(CareerInfo.FLAG_FULL), ...dots(FeatureId.FISHER)]).toEqual([true, 2]);
    const coins = game.player.bag.count(COIN);
    const [fish] = basket().getItemList();
    fisher().sellFish([fish.id]);
    // Repeats the sale before the first is answered; the same fish must not upset the result.
    fisher().sellFish([fish.id]);
    await game.settle();
    expect([fisherInfo.hasFlag(CareerInfo.FLAG_FULL), ...dots(FeatureId.FISHER)]).toEqual([false, 1]);
    expect(game.player.bag.count(COIN)).toBeGreaterThan(coins);
  });
});

describe('albums, awards and records', () => {
  it('lose their dots once they have been dealt with', async () => {
    expect(dots(FeatureId.FISHER, FeatureId.FISH_ALBUM, FeatureId.FISHING_LOG)).toEqual([2, 1, 1]);
    // Picks a fish that was caught but whose photo isn't activated yet, the kind the album's dot
    // stands for.
    const due = GameConfig.getSheetList('fish', 'id').find(
      ({ id }) => fisherInfo.fishCountInfo[id] && !fisherInfo.fishTypeActived.includes(id),
    )!;
    fisher().activeFishPhoto(due);
    fisher().receiveFisherLevelAward(4);
    await game.settle();
    // The fisher's remaining 1 is the full basket, which neither the photo nor the award changes.
    expect(dots(FeatureId.FISHER, FeatureId.FISH_ALBUM)).toEqual([1, 0]);
    expect(fisherInfo.levelAwardList.filter(({ received }) => received).map(({ level }) => level)).toEqual([2, 4]);
    // A new login shows that the world has kept the changes, and not just the client.
    await game.logInAnew();
    expect(dots(FeatureId.FISHER, FeatureId.FISH_ALBUM)).toEqual([1, 0]);
  });

  it('begin without any record', () => {
    for (const code of [1647, 1746, 3109, 3120]) game.answer(code, null);
    const { hunterInfo, farmerInfo } = careerData;
    const logs = [fisherInfo, hunterInfo, farmerInfo].map(({ recordLogs }) => recordLogs);
    expect([...logs, farmerInfo.farmPlantLogList]).toEqual([[], [], [], []]);
  });

  it('tell of a record that somebody has set meanwhile', async () => {
    GameData.setLocalValue('fishLogTime', DateUtil.now());
    // The flag is recomputed when a record time arrives, not when the local time is stored, so it
    // is lowered by hand here.
    fisherInfo.fishRecordLogTip = false;
    fisher().checkFisherTip();
    expect(dots(FeatureId.FISHING_LOG)).toEqual([0]);
    // A record must be strictly later than the stored time to light the dot; one set in the same
    // millisecond would not.
    game.world.advance(1000);
    await game.press('career', '別人創下釣魚紀錄');
    // The notice of a new record carries just its time, so the entries have to be fetched.
    fisher().getFishLog();
    await game.settle();
    const last = fisherInfo.fishRecordLogs.at(-1)!;
    expect([dots(FeatureId.FISHING_LOG), fisherInfo.fishRecordLogs.length]).toEqual([[1], 6]);
    // `last` was taken before the renaming, so the holder's name has to change within that same
    // entry.
    game.answer(1643, { profileId: last.profileId, name: '新名字' });
    expect(last.profileName).toBe('新名字');
  });
});

it('catches the fish of a quest in a water that is there as long as the quest', async () => {
  const [QUEST, DOCK, POINT, OLD_ONE] = [20000060, 401, 10010036, 8];
  const player = game.world.player('player', '1');
  const isThere = () => visitOf(player, 1001).npcStatus[POINT];
  game.world.step(() => take(player, QUEST));
  await game.settle();
  expect(isThere()).toBe(true);
  fisherInfo.currentGroundId = DOCK;
  fisher().startFish(DOCK);
  await game.settle();
  // `cast` can't be used here, as it pulls with `catchFish`, while a quest's fish is pulled with
  // `awardQuestsFish`.
  game.world.advance(fisherInfo.currentFishBiteTime - DateUtil.now() + 200);
  fisher().awardQuestsFish(DOCK, OLD_ONE);
  await game.settle();
  // Answer 1646 goes on through `setCatchBig`, so the quest's fish has to be won like any large
  // one.
  expect(fisherInfo.currentFishId).toBe(OLD_ONE);
  fisher().catchBigFish();
  await game.settle();
  expect(news()).toContain('FISH_AWARD');
  game.world.step(() => hand(player, QUEST));
  expect(isThere()).toBe(false);
});

it('has the awards of the levels, the bow in hand and plots that can grow as soon as a career opens', async () => {
  const closed = vi.spyOn(featureData, 'isFeatureOpen').mockReturnValue(false);
  // Logging in while the features seem closed leaves the careers' data unprepared, which the four
  // `false` values confirm.
  await game.logInAnew();
  const { hunterInfo, farmerInfo } = careerData;
  const state = () => [
    hunterInfo.levelAwardList.length > 0,
    hunterInfo.bowList[0].actived,
    farmerInfo.levelAwardList.length > 0,
    farmerInfo.farmLandList.some((land) => land.hasFlag(FarmLand.FLAG_UPGRADE | FarmLand.FLAG_UNLOCK)),
  ];
  expect(state()).toEqual([false, false, false, false]);
  // The real check has to be back before the features are opened, or they would still count as
  // closed. No further login follows, so opening alone must fill the data.
  closed.mockRestore();
  featureData.openFeatureList();
  expect(state()).toEqual([true, true, true, true]);
});
