import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/open/OpenWeaponService';
import type { BountyPass } from './BountyPass';

const HIGH_PASS = 5201;
const { activityData, openWeaponData: data } = GameData;

/** The pass of the hunt for the divine weapon. It ends with the hunt. */
export const huntPass: BountyPass = {
  featureId: 3100503,
  questsTab: FeatureId.OPEN_WEAPON_PASS_QUESTS,
  rule: 7505,
  picture: 'ui/bg/head/open_weapon_pass.jpg',
  notices: {
    changed: 'OPEN_WEAPON_PASS_REFRESH',
    questsChanged: 'OPEN_WEAPON_PASS_REFRESH_QUESTS_TIP',
    levelsBought: 'OPEN_WEAPON_PASS_LEVEL_BUY_SUCC',
    highBought: 'OPEN_WEAPON_PASS_BUY_HIGH',
    over: 'OPEN_WEAPON_ACTIVITY_STOP',
  },
  questGroups: [],

  get levelBefore() {
    return data.currPassLevel;
  },
  set levelBefore(level) {
    data.currPassLevel = level;
  },

  getData: () => data,
  getState: () => ({
    level: data.openWeaponPassLevel,
    exp: data.openWeaponPassExp,
    levelExp: data.levelExp,
    stopTime: activityData.getActivity(ActivityId.OPEN_WEAPON)?.stopTime ?? 0,
    isBought: data.buyHighOpenWeaponPass,
    baseReceives: data.openWeaponPassBaseReceives,
    highReceives: data.openWeaponPassHighReceives,
  }),
  getQuests: () => data.passQuestsList,
  getHighPass: () => HIGH_PASS,
  getLevelAwards: (count) => data.getLevelAwards(count),
  getHighAwards: (count) => [data.getPassAward(count), data.getPassAward(count, true)],

  receive: (level) => Facade.getService(OpenWeaponService).receiveLevelPassAward(level),
  buyLevels: (count) => Facade.getService(OpenWeaponService).buyPassLevel(count),
  checkLevelsLeft: () => Facade.getService(OpenWeaponService).checkLevelsLeft(),
};
