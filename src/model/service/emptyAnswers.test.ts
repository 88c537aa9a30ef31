/*
 * Checks what services and game records make of answers that leave fields out: in general such a
 * field has to read as 0, false or empty instead of keeping its value from the answer before. The
 * first table asks whether an empty answer frees a request to be sent again, the second sends two
 * answers in a row to one service, and the third feeds records directly through setData. The later
 * tests start a player's game with playGame and work on records that exist there. The services
 * write their state to GameData, and the tests read it back from there.
 */
import { expect, it } from 'vitest';
import { type Ctor, Facade, type Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { Achieve } from '@/model/meta/achieve/Achieve';
import { Activity } from '@/model/meta/activity/Activity';
import { ClanForest, ClanForestPoint, forestOf } from '@/model/meta/clan/ClanForest';
import { ClanGuard } from '@/model/meta/clan/ClanGuard';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import { Maze } from '@/model/meta/maze/Maze';
import { MazeWarrior } from '@/model/meta/maze/MazeWarrior';
import { DemonBoss } from '@/model/meta/pve/DemonBoss';
import { DreamStage } from '@/model/meta/quests/DreamStage';
import type { Updater } from '@/model/meta/Updater';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { GuSoulService } from '@/model/service/common/gu/GuSoulService';
import { playGame } from '../../../world/playGame';
import { AncientService } from './activity/circle/AncientService';
import { CircleExchangeService } from './activity/circle/CircleExchangeService';
import { FishContestService } from './activity/contest/FishContestService';
import { GoldenHouseService } from './activity/draw/GoldenHouseService';
import { FestivalBeastService } from './activity/festival/FestivalBeastService';
import { FestivalDumplingService } from './activity/festival/FestivalDumplingService';
import { FestivalEggService } from './activity/festival/FestivalEggService';
import { FestivalExchangeService } from './activity/festival/FestivalExchangeService';
import { FestivalKitchenService } from './activity/festival/FestivalKitchenService';
import { FestivalMerchantService } from './activity/festival/FestivalMerchantService';
import { FestivalPackService } from './activity/festival/FestivalPackService';
import { OpenWeaponService } from './activity/open/OpenWeaponService';
import { ApexService } from './activity/tournament/ApexService';
import { BattleService } from './activity/tournament/BattleService';
import { ContinuousRechargeService } from './activity/welfare/ContinuousRechargeService';
import { DailyLotteryService } from './activity/welfare/DailyLotteryService';
import { QuestionnaireService } from './activity/welfare/QuestionnaireService';
import { SevenDayLoginService } from './activity/welfare/SevenDayLoginService';
import { AchieveHideAwardService } from './common/achieve/AchieveHideAwardService';
import { AchieveService } from './common/achieve/AchieveService';
import { BattlePassService } from './common/achieve/BattlePassService';
import { FarmerService } from './common/career/FarmerService';
import { ClanBattleService } from './common/clan/ClanBattleService';
import { ClanEntryService } from './common/clan/ClanEntryService';
import { ClanForestService } from './common/clan/ClanForestService';
import { ClanService } from './common/clan/ClanService';
import { ElfTreasureService } from './common/elf/ElfTreasureService';
import { InnVisitorService } from './common/inn/InnVisitorService';
import { ItemService } from './common/item/ItemService';
import { CdService } from './common/profile/CdService';
import { SettingService } from './common/profile/SettingService';
import { QuestsDailyService } from './common/quests/QuestsDailyService';
import { GiftService } from './common/shop/GiftService';
import { ShopService } from './common/shop/ShopService';
import { RelationService } from './common/social/RelationService';
import { WarriorLotteryService } from './common/summon/WarriorLotteryService';
import { WeaponService } from './common/weapon/WeaponService';
import { MazeLevelService } from './pve/maze/MazeLevelService';
import { MazeService } from './pve/maze/MazeService';
import { DemonService } from './pve/pve/DemonService';
import { PveFindsService } from './pve/pve/PveFindsService';
import { PveHangUpService } from './pve/pve/PveHangUpService';
import { AreaArenaService } from './pve/trial/AreaArenaService';
import { ArenaService } from './pve/trial/ArenaService';
import { SwordTrainService } from './pve/trial/SwordTrainService';
import { TrialTowerService } from './pve/trial/TrialTowerService';
import { XuyuMirageService } from './pve/trial/XuyuMirageService';
import { YamaTierService } from './pve/trial/YamaTierService';

// A row pairs a remote method with the code of its answer and the service that handles it. Besides
// null, some rows bring an object that holds no award: the second lottery row has a lotteryCount
// of 1 and nothing won, so a handler that only guards against null doesn't pass. The %j in the
// title prints the answer, which tells the two lottery rows apart.
it.each<[method: string, code: number, answer: unknown, service: Ctor<Service>]>([
  ['checkTeamExist', 1662, null, FishContestService],
  ['exchange', 44001, null, OpenWeaponService],
  ['lottery', 44101, null, GoldenHouseService],
  ['lottery', 44101, { lotteryCount: 1, boxNum: 0, lotteryTime: 0 }, GoldenHouseService],
  ['receiveSevenDayLogin', 46301, null, SevenDayLoginService],
  ['questionnaire', 46305, null, QuestionnaireService],
  ['exchangeCircle', 46801, null, CircleExchangeService],
  ['festivalSuppleSendGift', 65604, null, FestivalKitchenService],
  ['receiveDumplingNpcAward', 65613, null, FestivalDumplingService],
  ['exchangeMerchant', 65712, null, FestivalMerchantService],
  ['reap', 3104, { farmLands: [] }, FarmerService],
  ['finishGame', 4515, { pointId: 1 }, MazeLevelService],
  ['fastAttack', 3404, {}, ArenaService],
  ['fastReceiveFriendCrystal', 2909, null, RelationService],
  ['activeAvatarBox', 4105, { templateId: 1 }, SettingService],
  ['updateElfTreasureLevel', 1466, null, ElfTreasureService],
  ['receiveSwordTrainAward', 2120, { templateId: 1, passedPoint: 0 }, SwordTrainService],
  ['receiveAllPveSceneAward', 25001, null, PveFindsService],
  ['receiveDailyQuestsAward', 3607, null, QuestsDailyService],
  ['receiveAllHideAchieveAward', 3696, null, AchieveHideAwardService],
  ['cure', 4510, null, MazeLevelService],
])('%s can be asked for again, and shows nothing, when answer %i brings nothing: %j', (method, code, answer, type) => {
  const game = testGame(type);
  // The object name and the argument are arbitrary, since answer() is given just the code and the
  // payload, and the checks look at neither. The method name does matter, because rpcOnce has to
  // see the same request twice.
  const ask = () => Facade.getService(type).rpcOnce('anyRO', method, [1]);
  ask();
  game.answer(code, answer);
  // This request adds a second call only if the answer has released the method. Were it still held
  // as under way, game.calls would stay at 1.
  ask();
  // Both results stand in one array, so a failure shows the number of calls together with any
  // alert. An award window opened without awards would put an entry in the second list.
  expect([game.calls.length, game.shown('AwardResultView.alert')]).toEqual([2, []]);
});

/**
 * These references are taken once, when the module loads, so the rows and the clan checks further
 * down need GameData to keep the same objects from test to test. Whatever lies deeper, such as
 * profile.commonData, is looked up when a row's read function runs.
 */
const { ancientData, apexData, areaArenaData, battleData, battlePassData, clanData, festivalData, mazeData } = GameData;
const { innData, lotteryData, profile, xuyuMirageData, yamaTierData } = GameData;
const { guMu } = GameData.guData;
/**
 * Several rows share this one object, even as award and consumeItem of the same record, so a
 * handler that changed it in place would alter the input of other rows.
 */
const exchange = { id: 1, num: 1 };

// The before answer usually gives the fields a value other than the empty one, so that the after
// answer has something to clear. Three BattleService rows start from an empty answer instead and
// test the defaults of a new list entry. The last column is not always plain zero: with 21531 an
// empty answer resets rank and score, yet maxScore stays 5, and with 1497 hasMatch reads true
// after an answer without received. read is a function because the state must be fetched after
// both answers, not while the table is built.
it.each<[code: number, before: object, after: object, service: Ctor<Service>, read: () => unknown, expected: unknown]>([
  [1530, { templateId: 1, value: 2 }, { templateId: 1 }, CdService, () => profile.getCd(1).value, 0],
  [
    21531,
    { rank: 1, score: 5 },
    {},
    ApexService,
    () => [apexData.myInfo, apexData.maxScore],
    [{ rank: 0, score: 0 }, 5],
  ],
  [
    52904,
    { floor: 1, finalAwardId: 2, nextPos: 3, cells: [{ status: 3, awardTemplateId: 4 }] },
    { floor: 2, cells: [{}] },
    AncientService,
    () => [ancientData.finalAwardId, ancientData.nextPos, ancientData.cellList[0].status],
    [0, 0, 0],
  ],
  [
    65805,
    { fireItemId: 1, monsterFloor: 2, comboCount: 3 },
    { fireItemId: 1, monsterFloor: 2 },
    FestivalBeastService,
    () => [festivalData.beast.monsterWeak, festivalData.beast.monsterWeakComboCount],
    [false, 0],
  ],
  [
    46601,
    { pos: 1, award: { id: 1, num: 1 }, dailyLotteryEnsureCount: 9 },
    { pos: 1, award: { id: 1, num: 1 } },
    DailyLotteryService,
    () => profile.activityData.dailyLottery.dailyLotteryEnsureCount,
    0,
  ],
  [
    46213,
    { continuousStage: 1, continuousDay: 2, continuousAwards: [1, 2] },
    { continuousStage: 2 },
    ContinuousRechargeService,
    () => [
      profile.activityData.continuousRecharge.continuousDay,
      profile.activityData.continuousRecharge.continuousAwards,
    ],
    [0, []],
  ],
  [
    65405,
    [{ templateId: 1, award: exchange, consumeItem: exchange, count: 2, limitBuy: 2 }],
    [{ templateId: 1, award: exchange, consumeItem: exchange, limitBuy: 2 }],
    FestivalExchangeService,
    () => festivalData.exchanges.exchangeMap[1].count,
    0,
  ],
  [
    65407,
    [{ id: 1, limitNum: 1, buyCount: 1 }],
    [{ id: 1, limitNum: 1 }],
    FestivalPackService,
    () => festivalData.gifts.map[1].left,
    1,
  ],
  [
    65701,
    { goldenEggStage: 1, goldenEggAwardType: 3, goldenEggCount: 10, stages: [], eggs: [] },
    { goldenEggStage: 2, goldenEggCount: 10, stages: [], eggs: [] },
    FestivalEggService,
    () => festivalData.eggs.goldenEggAwardType,
    0,
  ],
  [
    21531,
    { preRecordVO: { dayTime: 1, awardList: [exchange] } },
    { preRecordVO: { dayTime: 1 } },
    ApexService,
    () => apexData.dayRecordList,
    [{ dayTime: 1, awardList: [] }],
  ],
  [21003, [], [{ id: 1 }], BattleService, () => battleData.scoreMemberList[0].score, 0],
  [21034, {}, { list: [{ id: 1 }] }, BattleService, () => battleData.championRankList[0].count, 0],
  [21048, [], [{ id: 1 }], BattleService, () => battleData.top3List[0].worshipCount, 0],
  [
    1476,
    { weaponForgeLevel: 1, weaponForgeExp: 90 },
    { weaponForgeLevel: 2 },
    WeaponService,
    () => [profile.commonData.weaponForgeLevel, profile.commonData.weaponForgeExp],
    [2, 0],
  ],
  [
    1497,
    { received: true, matchLevel: 3, exp: 7 },
    { nextBornTime: 9 },
    GuMotherService,
    () => [guMu.hasMatch, guMu.matchLevel, guMu.exp],
    [true, 0, 0],
  ],
  [
    1553,
    { exp: 9, level: 2, stage: 0, guMuSoulConsumes: 5 },
    { stage: 1, guMuSoulConsumes: 5 },
    GuSoulService,
    () => [guMu.guMuSoulExp, guMu.guMuSoulLevel, guMu.guMuSoulStage],
    [0, 0, 1],
  ],
  [3634, { level: 1, exp: 9 }, { level: 2 }, AchieveService, () => profile.commonData.achieveExp, 0],
  [
    50171,
    { battlePassLevel: 2, battlePassExp: 9, buyHigh: true, baseReceives: [1] },
    { battlePassLevel: 1 },
    BattlePassService,
    () => [battlePassData.battlePassExp, battlePassData.buyHigh, battlePassData.baseReceives],
    [0, false, []],
  ],
  [
    2201,
    { templateId: 2, lotteryCount: 8, ensureCount: 8 },
    { templateId: 2, lotteryCount: 9 },
    WarriorLotteryService,
    () => lotteryData.lotteryDic[2].ensureCount,
    0,
  ],
  [
    2117,
    { hangUpStartTime: 5, hangUpSumTime: 3 },
    { hangUpSumTime: 9 },
    PveHangUpService,
    () => [profile.commonData.isHangingUp, profile.commonData.hangUpSumTime],
    [false, 9],
  ],
  [4502, { useItemMap: { 81100001: 2 } }, { templateId: 1 }, MazeService, () => mazeData.useItemMap, {}],
  [
    51607,
    { id: 1, forestNum: 3, clanForest: { templateId: 2, openTime: 5 } },
    { id: 1 },
    ClanEntryService,
    () => [clanData.clan?.forestNum, forestOf(clanData.clan!).isOpen()],
    [0, false],
  ],
  [
    21210,
    { yamaTier: 5, bossMaxHurt: 9, yamaList: [{ tier: 1, ownerId: 7 }] },
    { yamaList: [{ tier: 1 }] },
    YamaTierService,
    () => [yamaTierData.yamaTier, yamaTierData.bossMaxHurt, yamaTierData.yamaList[0].ownerId],
    [0, 0, 0],
  ],
  [21051, { myRank: 5 }, {}, AreaArenaService, () => areaArenaData.myRank, 0],
  [51601, { totalCount: 5 }, {}, ClanService, () => clanData.total, 0],
  [
    21174,
    { loseTime: 5, winCount: 1, newClan: true },
    {},
    ClanBattleService,
    () => [clanData.clanBattleInfo!.clanBattleLoseTime, clanData.isNewClan],
    [0, false],
  ],
  [
    3510,
    { ids: [], receivedPointAward: [1], receivedLevel: 2 },
    { ids: [], receivedLevel: 3 },
    XuyuMirageService,
    () => [xuyuMirageData.receivedLevel, xuyuMirageData.receivedPointAward],
    [3, []],
  ],
  [
    4324,
    { id: 1, npcType: 4, refreshTime: 5, continueTime: 9, troubleId: 1001, troublePoint: 7 },
    { id: 1, npcType: 1, refreshTime: 5 },
    InnVisitorService,
    () => [innData.innNpcMap[1].continueTime, innData.innNpcMap[1].troubleId, innData.innNpcMap[1].troublePoint],
    [0, 0, 0],
  ],
  [3606, { type: 1, dailyFactor: 5 }, { type: 1 }, QuestsDailyService, () => profile.dailyFactor, 0],
  [
    23101,
    { num: 1, templateId: 1, mineRate: 2, mineCount: 3 },
    { num: 1, templateId: 1 },
    GiftService,
    () => [profile.commonData.mineRate, profile.commonData.mineCount],
    [0, 0],
  ],
])('what answer %i leaves out is 0 or false', (code, before, after, type, read, expected) => {
  const game = testGame(type);
  game.answer(code, before);
  // The same service takes both answers, so the second has to clear what the first stored. With
  // 1476, level 1 and exp 90 must become level 2 and exp 0; merging the new answer into the old
  // state would leave exp at 90.
  game.answer(code, after);
  // Some of the values read are derived from the field left out. A pack with limitNum 1 and no
  // buyCount has 1 left, where the first answer with buyCount 1 had used it up, and a hang-up
  // without hangUpStartTime counts as not running while its hangUpSumTime of 9 is still taken
  // over.
  expect(read()).toEqual(expected);
});

// The keys of before serve twice: as the fields of the record given to setData and as the names of
// the properties read back. A row can therefore list only fields that the class keeps under the
// same name and with an equal value.
it.each<[name: string, thing: Updater, before: object]>([
  ['run of an activity', new Activity(), { stage: 2, nextOpenTime: 5 }],
  ['demon', new DemonBoss(), { alive: true, killId: 7, nextRefreshTime: 5 }],
  ["clan's beast", new ClanGuard(), { star: 2, show: true }],
  ["clan's forest", new ClanForest(), { templateId: 1, forestStatus: 1, forestScore: 5 }],
  ['maze', new Maze(), { flags: 8, openType: 1, initTime: 5 }],
  ['hero in a maze', new MazeWarrior(), { hp: 5 }],
  ['gu', new Gu(1), { linkWarriorInfo: { 101: 2 }, lockAttr: [1], washAttRate: 3, attRate: 5 }],
  ['achievement', new Achieve(), { num: 5, reached: true, received: true }],
  ['stage of a dream', new DreamStage(), { passPoints: [1] }],
])('a new record of a %s leaves out what is 0 or false by now', (_, thing, before) => {
  // Reads the properties anew on each call, in the key order of before, so the results can be
  // compared position by position. The cast is needed because the keys are plain strings, by which
  // an Updater can't be indexed.
  const values = () => Object.keys(before).map((key) => (thing as any)[key]);
  // What a new object holds serves as the expected result, so the table needs no column for it.
  // This has to run before the first setData.
  const none = values();
  thing.setData(before);
  // Proves that the record arrived. Without this check a field that setData ignores would keep its
  // first value and pass the last comparison unnoticed.
  expect(values()).toEqual(Object.values(before));
  // An empty record must undo the one before: the demon goes from alive, killId 7 and
  // nextRefreshTime 5 back to the values it was built with.
  thing.setData({});
  expect(values()).toEqual(none);
});

it('knows a monster of the forest as fallen when its record has no life', () => {
  // The record gives a maxHp of 100 but no present life, which must count as 0 and not as full.
  expect(new ClanForestPoint({ templateId: 1, maxHp: 100 }).hide()).toBe(true);
});

// Here the records exist already and an answer names one of them by its id. The boss, item, good
// and achievement are fetched before the answer and checked through the same reference after it,
// so the services must update these objects in place; putting a new one into the list would leave
// the old value in the test's hands.
it('takes a new state of something for a whole one', async () => {
  // With as const the list stays a tuple of these classes when it is spread into playGame, instead
  // of widening to an array of their union.
  const services = [
    AchieveService,
    ClanService,
    ClanForestService,
    DemonService,
    ItemService,
    ShopService,
    XuyuMirageService,
  ] as const;
  const game = await playGame('player', ...services);
  const { achieveData, demonData, itemData, shopData, xuyuMirageData } = GameData;
  const [boss] = demonData.bossList;
  // Set by hand, because a boss that was already dead would pass the check below without the
  // answer doing anything. The item's lock and the good's realBought are prepared for the same
  // reason.
  boss.alive = true;
  game.answer(2156, { templateId: boss.templateId });
  expect(boss.alive).toBe(false);

  // The player's game has to hold at least one item in this pack; otherwise item is undefined and
  // the next line throws.
  const [item] = itemData.getItemPack(6).getItemList();
  item.lock = true;
  game.answer(1404, { id: item.id });
  expect(item.lock).toBe(false);

  const shop = shopData.getShop(1)!;
  const [good] = shop.getShowItemList();
  good.realBought = 3;
  // The entry names the good but no number bought, so the 3 set above must fall to 0.
  game.answer(1921, { type: shop.type, itemList: [{ templateId: good.templateId }] });
  expect(good.realBought).toBe(0);

  const [achieve] = Object.values(achieveData.achieveMap);
  achieve.setData({ num: 1, reached: true, received: true });
  // refreshTime is present and the other fields are not, so the answer can't be passed over as
  // empty, and still num, reached and received must be reset.
  game.answer(3630, { templateId: achieve.templateId, refreshTime: 1 });
  expect([achieve.num, achieve.reached, achieve.received]).toEqual([0, false, false]);

  Object.assign(xuyuMirageData, { passId: 4, receivable: true, buyDoubleAward: true });
  // The state lies one level down, under a key whose spelling has to match what the service reads.
  // Only stage is given, so the three fields assigned above must be cleared.
  game.answer(3501, { xuyuMiragetVO: { stage: 1 } });
  expect([xuyuMirageData.passId, xuyuMirageData.receivable, xuyuMirageData.buyDoubleAward]).toEqual([0, false, false]);

  clanData.setClan({ id: 1, exp: 5, handJoin: true });
  game.answer(51611, { id: 1 });
  // The clan is read from clanData again, so this holds whether the service updates the clan or
  // replaces it.
  expect([clanData.clan!.exp, clanData.clan!.handJoin]).toEqual([0, false]);
  game.answer(51911, { templateId: 1, forestStatus: 1, forestNum: 2 });
  // One answer feeds two records: forestStatus belongs to the clan's forest, forestNum to the clan
  // itself. The answer before set them to 1 and 2, and this one must bring both back to 0.
  game.answer(51911, { templateId: 1 });
  expect([clanData.clan!.clanForest!.forestStatus, clanData.clan!.forestNum]).toEqual([0, 0]);
});

it('knows the towers and tiers that a new player has not entered', async () => {
  await playGame('player', TrialTowerService);
  const { elementPointData, guTowerData, trialData } = GameData;
  // JSON.parse returns any, so an empty record passes the type check of setData whatever fields
  // its parameter asks for.
  trialData.setData(JSON.parse('{}'));
  guTowerData.setData(JSON.parse('{}'));
  elementPointData.setData(JSON.parse('{}'));
  // The tower must be found although the record names none, so the lookup can't depend on what the
  // player has entered.
  const tower = trialData.getTrialTower(101)!;
  // Without progress the next point is the one on floor 1, the level shown is 1, and there is no
  // old data to use.
  expect([tower.getNextPointTemplate()!.floor, tower.getShownLevel().id, tower.useOldData()]).toEqual([1, 1, false]);
  expect([guTowerData.guTowerList[0].templateId, elementPointData.getBattleElementTier()!.templateId]).toEqual([1, 1]);
});
