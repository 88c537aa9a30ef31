import { Command } from '@/core/mvc';
import type { Place } from '@/core/ui';
import type { ClanBattleCity } from '@/model/meta/clan/ClanBattleCity';
import type { ClanBattlePoint } from '@/model/meta/clan/ClanBattlePoint';
import type { ClanMember } from '@/model/meta/clan/ClanMember';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { PveSceneContext } from '@/model/meta/pve/PveSceneContext';

/** Screens of the clan. */
abstract class ClanCommand<C = undefined> extends Command<C> {
  static override readonly module = 'clan';
}

export interface ClanBattlePreContext {
  /** The clan came too late, and joins the next battle. */
  isNewClan: boolean;
  /** When that begins, ms. */
  stopTime: number;
}

export interface BadgeChoice {
  /** The one in use. */
  badgeId: number;
  /** Gets the chosen one. Without it the own clan's badge is changed. */
  chosen?: (badgeId: number) => void;
}

export class ClanApplyListCmd extends ClanCommand {}
export class ClanBadgeCmd extends ClanCommand<BadgeChoice> {}
/** The clan battle, as it stands: its preparation or its map. */
export class ClanBattleCmd extends ClanCommand {}
/** Points of one of its cities. */
export class ClanBattleCityCmd extends ClanCommand<ClanBattleCity> {}
/** How the last battle has ended. */
export class ClanBattleEndResultCmd extends ClanCommand {}
/** The leader's plan, and where he writes it. */
export class ClanBattleHornCmd extends ClanCommand {}
export class ClanBattleHornEditCmd extends ClanCommand {}
/** The map, while the clans fight. */
export class ClanBattleInfoCmd extends ClanCommand {}
export class ClanBattlePointCmd extends ClanCommand<ClanBattlePoint> {}
export class ClanBattlePointRecordCmd extends ClanCommand<ClanBattlePoint> {}
export class ClanBattlePreCmd extends ClanCommand<ClanBattlePreContext> {}
export class ClanBattleRecordCmd extends ClanCommand {}
export class ClanBattleRankCmd extends ClanCommand {}
/** The clan's scene, and over it the feature with this id. */
export class ClanCmd extends ClanCommand<number | undefined> {}
export class ClanCreateCmd extends ClanCommand {}
/** The forest's scene. The one that it replaces stays until it can be seen. */
export class ClanForestSceneCmd extends ClanCommand<PveSceneContext> {
  override readonly isVital = true;

  override initRes() {
    return GameData.pveData.currScene?.groundUrls ?? [];
  }
}
/** The beasts, at one of their tabs. */
export class ClanGuardCmd extends ClanCommand<Feature | undefined> {}
/** Where copies of a beast come from, by its row. */
export class ClanGuardPathCmd extends ClanCommand<number> {}
/** The hall, at one of its tabs. */
export class ClanHallCmd extends ClanCommand<Feature | undefined> {}
export class ClanHornCmd extends ClanCommand {}
export class ClanListCmd extends ClanCommand {}
/** The menu, hanging from a point of the stage. */
export class ClanManageCmd extends ClanCommand<Place> {}
export class ClanMemberChangeCmd extends ClanCommand<ClanMember> {}
export class ClanRecordCmd extends ClanCommand {}
export class ClanRenameCmd extends ClanCommand {}
/** The welfare, at one of its tabs. */
export class ClanWelfareCmd extends ClanCommand<Feature | undefined> {}
