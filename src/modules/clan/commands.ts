import { Command } from '@/core/mvc';
import type { Place } from '@/core/ui';
import type { ClanMember } from '@/model/meta/clan/ClanMember';
import type { Feature } from '@/model/meta/feature/Feature';

/** Screens of the clan. */
abstract class ClanCommand<C = undefined> extends Command<C> {
  static override readonly module = 'clan';
}

export interface BadgeChoice {
  /** The one in use. */
  badgeId: number;
  /** Gets the chosen one. Without it the own clan's badge is changed. */
  chosen?: (badgeId: number) => void;
}

export class ClanApplyListCmd extends ClanCommand {}
export class ClanBadgeCmd extends ClanCommand<BadgeChoice> {}
export class ClanBattleCmd extends ClanCommand<Feature | undefined> {}
/** The clan's scene, and over it the feature with this id. */
export class ClanCmd extends ClanCommand<number | undefined> {}
export class ClanCreateCmd extends ClanCommand {}
export class ClanGuardCmd extends ClanCommand<Feature | undefined> {}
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
