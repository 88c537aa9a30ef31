import { order } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { ShopCmd } from '@/modules/common/commands';
import { ClanBattleCmd, ClanGuardCmd, ClanHallCmd, ClanWelfareCmd } from '../commands';

const SHOP_GROUP = 4;

const openClan = () => order('OPEN_CLAN');

/** Whoever has no clan is led to the list instead. */
const forMembers = (open: (feature: Feature) => void) => (feature: Feature) =>
  GameData.clanData.clan ? open(feature) : openClan();

export const features: FeatureTable = {
  7001: openClan,
  700101: forMembers((feature) => ClanHallCmd.start(feature)),
  700103: forMembers((feature) => ClanWelfareCmd.start(feature)),
  700104: forMembers((feature) => ClanGuardCmd.start(feature)),
  700105: forMembers(() => ShopCmd.start(new ShopGroupContext(GameData.shopData.shopGroupMap[SHOP_GROUP]))),
  700107: forMembers(() => ClanBattleCmd.start()),
};
