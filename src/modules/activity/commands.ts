import { Command } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';

/** Screens of the activities. */
abstract class ActivityCommand<C = undefined> extends Command<C> {
  static override readonly module = 'activity';
}

export class FestivalCmd extends ActivityCommand<Feature | undefined> {}
/** What the festival's merchant sells. */
export class FestivalShopCmd extends ActivityCommand {}
/** Raises the month card by a level. */
export class MonthCardUpgradeCmd extends ActivityCommand {}
export class RevelCmd extends ActivityCommand {}
export class WelfareActivityCmd extends ActivityCommand<Feature | undefined> {}
