// A red dot calls for what can be done. Once nothing is left of it, the dot has to go out.
import { expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import * as services from '@/model/service/services';
import { playGame } from '../world/playGame';

/** Gifts, awards and what else is done once: the calls, and the features whose dots go out. Some wait for a later row, too. */
const taken: [object: string, method: string, calls: unknown[][], features: number[]][] = [
  [
    'achieveRO',
    'receiveAchieveAward',
    [[18010201], [18010202], [18020301], [18030301], [18010901], [18040501], [18050201]],
    [180010102, 180010103],
  ],
  ['achieveRO', 'receiveAllHideAchieveAward', [[]], [180010104, 1800101041]],
  ['ancientRO', 'buyGift', [[201]], [5010]],
  ['arenaRO', 'receiveArenaRankAward', [[102], [103], [201], [202]], [1005011, 1005012]],
  ['battlePassRO', 'receiveLevelAward', [[7], [6], [5]], [501701]],
  ['battleRO', 'worship', [[900008]], []],
  ['battleRO', 'receivePreAward', [[3], [5], [4]], []],
  ['cardTreasureRO', 'buyGift', [[1]], [3100810]],
  ['careerRO', 'receiveFarmerLevelAward', [[4]], [1003060301]],
  ['circleLuckyWheelRO', 'buyGift', [[101]], [3100808]],
  ['clanRO', 'donate', [[1], [2], [3]], []],
  ['clanRO', 'donateAward', [[]], [70010301]],
  ['clanRO', 'receiveClanBossTotalAttAward', [[2]], [700106111]],
  ['clanRO', 'clanGuardUpgradeStar', [[700001]], [70010403]],
  ['commonActivityRO', 'receiveTotalRecharge', [[300102]], [5002]],
  ['commonActivityRO', 'receiveSevenDayLogin', [[2], [3]], [14001]],
  ['commonActivityRO', 'receiveTotalConsume', [[301702]], [29001]],
  ['commonActivityRO', 'receiveSingleRecharge', [[301802]], [29002]],
  ['commonActivityRO', 'receiveTotalLogin', [[301902]], [29003]],
  ['commonActivityRO', 'dailyLottery', [[]], [30002]],
  ['commonActivityRO', 'noMoneyDirectBuyGift', [[2101], [2201], [2301]], [500601, 500602, 500603]],
  ['commonActivityRO', 'receiveFreeDailyDealGift', [[1]], [910105]],
  ['commonActivityRO', 'receivePermitGoal', [[105], [201]], [1010101]],
  ['commonActivityRO', 'onConTinuOusRechargeReceive', [[12], [13]], [1010104]],
  ['commonActivityRO', 'receiveThreeLoginGift', [[1], [2]], [3100801]],
  ['commonActivityRO', 'receiveLotteryRebateAward', [[1], [2], [3]], [3100802]],
  ['commonActivityRO', 'buyCircleGift', [[8501]], [3100803]],
  ['commonActivityRO', 'receiveDailyQuestionGift', [[1]], []],
  ['commonActivityRO', 'receiveDailyFundGift', [[1], [2]], [91010801]],
  [
    'commonActivityRO',
    'receiveFundGift',
    [
      [204, 0],
      [203, 0],
    ],
    [91010802],
  ],
  ['contestRO', 'receiveContestDayLogin', [[103], [102]], [3100401]],
  ['devilRO', 'receiveMirageAward', [[]], []],
  ['dragonRO', 'worship', [[900009]], []],
  ['festivalRO', 'receiveSevenLoginAward', [[600103], [600102]], [501801]],
  ['festivalRO', 'buyGift', [[1]], [501803]],
  ['festivalRO', 'receiveSnowManTotalAward', [[2]], []],
  ['festivalRO', 'receiveSnowManSingleAward', [[2]], []],
  ['festivalRO', 'buyGoldenEggGift', [[1]], []],
  ['festivalRO', 'receiveThreeLoginAward', [[601503], [601502]], [501814]],
  ['festivalRO', 'receiveFestivalMoneyDailyAward', [[]], [501817]],
  ['festivalRO', 'receiveMonsterTotalAward', [[]], [50181903]],
  ['festivalRO', 'festivalFortuneSelect', [[1]], [501821]],
  ['festivalRO', 'receiveTreeTotalAward', [[2]], []],
  ['festivalRO', 'receiveTreeSingleAward', [[2]], []],
  ['festivalRO', 'receiveFestivalWalkAward', [[3]], []],
  ['festivalRO', 'activateSupplePhoto', [[2]], [50180901]],
  ['festivalRO', 'buyMonsterGift', [[21]], [50181901]],
  ['festivalRO', 'receiveMonsterStageAward', [[2]], []],
  ['giftRO', 'buyZeroGift', [[1]], [10004]],
  ['giftRO', 'receiveNewHandDailyAward', [[]], [910106]],
  ['goldenHouseRO', 'buyGift', [[1]], [3101201]],
  ['goldenHouseRO', 'receiveProgressAward', [[2]], []],
  ['guRO', 'active', [[1007]], []],
  ['guRO', 'receiveGuMuLevelAward', [[4]], []],
  ['innRO', 'innDraw', [[2126], [2119]], [100211]],
  ['luckyWheelRO', 'buyGift', [[1]], [5009]],
  ['mergeActivityRO', 'mergeRechargeReceive', [[202]], []],
  ['mergeActivityRO', 'mergeRechargeDayAwardReceive', [[]], [502401]],
  ['mergeActivityRO', 'onMergeSwopWish', [[], [], []], [502402]],
  ['mergeActivityRO', 'mergeLoginReceive', [[201], [202], [203]], [502405]],
  ['monsterRO', 'receiveStageAward', [[2]], []],
  ['monsterRO', 'buyMonsterGift', [[9341]], [502203]],
  ['openActivityRO', 'onOpenSwopWish', [[], [], []], []],
  ['openRebateRO', 'bound', [[]], []],
  ['openRebateRO', 'receiveRebate', [[1]], [1010103]],
  ['openWeaponRO', 'receiveOpenWeaponDailyLogin', [[3], [2], [1]], [3100504]],
  ['openWeaponRO', 'receiveLevelPassAward', [[12], [11], [10]], [310050301]],
  ['profileRO', 'receiveFeatureForeshowAward', [[], [], []], [27001]],
  ['profileRO', 'receiveDreamInfoPreviewAward', [[1], [2]], [100105]],
  ['profileRO', 'receiveVersionForeshow', [[]], [1010105]],
  ['pveRO', 'receiveAllPveSceneAward', [[]], [28001]],
  ['questsRO', 'receiveChapterAward', [[2]], [10010401]],
  ['rankGoalRO', 'receiveRankGoal', [[301], [302], [303], [101], [102], [103], [104]], [800401]],
  ['trialRO', 'receiveTrialTowerPointAward', [[2], [3]], []],
  ['warriorLotteryRO', 'buyGift', [[1]], []],
  ['warriorLotteryRO', 'receiveWeekCountAward', [[2], [1]], []],
  ['weaponRO', 'receiveLevelAward', [[2], [3]], [1004010711]],
  ['weaponRO', 'receiveActiveAward', [[210100017], [210100008]], [1004010704]],
];

/** Counters whose uses are spent. */
const spent: [counter: number, features: number[]][] = [
  [2003, [310040202]],
  [2008, [3100403]],
  [2156, [3100804]],
  [2161, [3100807]],
  [2007, [700107]],
  [2061, [70010304]],
  [2118, []],
  [2144, []],
  [2145, [5020, 502004]],
  [2166, [50180902]],
  [2155, [1002170202]],
  [2157, [1002170103]],
  [2130, [7002]],
  [2091, []],
  [2092, [10030504]],
  [2032, [100202]],
  [2011, []],
  [2081, [13001]],
  [2111, []],
  [2001, [10050101]],
  [2041, [10050103]],
  [2101, [10050106]],
  [2132, [1005010701]],
  [2133, [1005010702]],
  [2140, [1005010202]],
  [2152, [3100505]],
];

/** Packs of the bag that are empty. */
const emptied: [pack: number, features: number[]][] = [
  [
    1,
    [
      31011, 70010501, 1500102, 1004010106, 1004010404, 1900102, 1200102, 900201, 10021701, 1002170102, 50080201,
      10030703, 10040102, 3100501,
    ],
  ],
  [
    2,
    [
      180010105, 26001, 3100301, 31012, 502201, 502204, 1003010201, 1003010202, 3100404, 3100805, 3100806, 3100811,
      70010401, 1004010401, 501808, 501810, 501813, 501816, 501819, 50181902, 50182003, 501822, 900101, 900102,
      50080202, 500804, 2100102, 100303, 100304, 1004010101, 10040103, 10040105, 1004010701,
    ],
  ],
  [12, [1500101, 150010302, 1500104]],
  [13, [100601]],
  [6, [1004010102]],
  [17, [10040106, 1004010612]],
  [14, [10030505]],
  [3, [1004010104]],
  [4, [1900101, 1900103]],
];

it('has no red dot where nothing is left to do', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGame('player', ...Object.values(services));
  const { player, world } = game;
  const faults: string[] = [];
  const findFaults = (features: number[], isLit: boolean, what: string) => {
    for (const id of features) {
      const feature = GameData.featureData.getFeature(id);
      if (feature.displayTipNum > 0 !== isLit) faults.push(`${id} ${feature.getTemplate()?.name}: ${what}`);
    }
  };
  /** Counts are made on later frames. */
  const rest = async () => {
    for (let i = 0; i < 3; i++) {
      await game.settle();
      clock.advance(1000);
    }
  };
  const check = async (features: number[], what: string, act: () => unknown) => {
    findFaults(features, true, `dark before ${what}`);
    await act();
    await rest();
    findFaults(features, false, `lit after ${what}`);
  };

  await rest();
  for (const [object, method, calls, features] of taken) {
    await check(features, method, async () => {
      for (const args of calls) {
        Facade.getService(services.MailService).rpc(object, method, args);
        await game.settle();
      }
    });
  }
  for (const [id, features] of spent) {
    const counter = player.counter(id);
    await check(features, `counter ${id}`, () => world.step(() => counter.spend(counter.left)));
  }
  for (const [pack, features] of emptied) {
    const goods = player.bag.items.filter(({ packIndex, pos }) => packIndex === pack && !pos);
    const take = () => player.bag.take(goods.map(({ templateId, num }) => ({ id: templateId, num })));
    await check(features, `pack ${pack}`, () => world.step(take));
  }
  expect(faults).toEqual([]);
});
