import { BattlePassQuestsTemplate } from '@/conf/achieve/battlePass';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { Facade } from '@/core/mvc';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { BattlePassService } from '@/model/service/common/achieve/BattlePassService';
import type { BountyPass } from './BountyPass';

const { GROUP_DAY, GROUP_WEEK, GROUP_SEASON } = BattlePassQuestsTemplate;
const { battlePassData: data } = GameData;

/** The pass that always runs, season after season. */
export const seasonPass: BountyPass = {
  featureId: FeatureId.BATTLE_PASS,
  questsTab: FeatureId.BATTLE_PASS_QUESTS,
  rule: 6001,
  picture: AssetsUtil.getUIBgUrl('battle_pass_bg.jpg'),
  timePattern: '本期剩餘：<#g>{0}<#n>',
  notices: {
    changed: 'BATTLE_PASS_REFRESH',
    questsChanged: 'BATTLE_PASS_REFRESH_QUESTS_TIP',
    levelsBought: 'BATTLE_PASS_LEVEL_BUY_SUCC',
    highBought: 'BATTLE_PASS_BUY_HIGH',
  },
  questGroups: [
    ['每日', GROUP_DAY],
    ['每週', GROUP_WEEK],
    ['本期', GROUP_SEASON],
  ],

  get levelBefore() {
    return data.currBattlePassLevel;
  },
  set levelBefore(level) {
    data.currBattlePassLevel = level;
  },

  getData: () => data,
  getState: () => ({
    level: data.battlePassLevel,
    exp: data.battlePassExp,
    levelExp: data.getCurrBattlePassTemplate()?.levelExp ?? 0,
    stopTime: data.stopTime,
    isBought: data.buyHigh,
    baseReceives: data.baseReceives,
    highReceives: data.highReceives,
  }),
  getQuests: (group) => data.getQuestsList(group),
  getHighPass: () => data.getCurrBattlePassTemplate()?.price ?? 0,
  getLevelAwards: (count) => (data.buyHigh ? awardsOfBoth(count) : data.getBattlePassAward(count)),
  getHighAwards: (count) => [awardsOfBoth(count), data.getAwardByLevel(data.battlePassLevel + count, true)],

  receive: (level) => Facade.getService(BattlePassService).receiveLevelAward(level),
  buyLevels: (count) => Facade.getService(BattlePassService).buyLevel(count),
  checkLevelsLeft: () => Facade.getService(BattlePassService).checkLevelsLeft(),
};

const awardsOfBoth = (count: number) =>
  AwardItem.mergeAwardItemListSort([...data.getBattlePassAward(count), ...data.getBattlePassAward(count, true)]);
