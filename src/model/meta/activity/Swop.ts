import type { SwopTemplate, SwopWishTemplate } from '@/conf/activity/swop';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import type { Activity } from './Activity';
import { DAILY_POINTS } from './mergeEvents';
import { mergeSwopRules, openSwopRules, type SwopHelp, type SwopRules } from './swopRules';

/** Blessings that players pray for, swap, and give for the box of the day; what that brings buys awards. */
export class Swop {
  constructor(readonly rules: SwopRules) {}

  get activity(): Activity | null {
    return GameData.activityData.getActivity(this.rules.activityId);
  }

  get isRunning(): boolean {
    return !!this.activity?.isRunning();
  }

  get blessings(): number[] {
    return ConstantTemplate.getValueList(this.rules.blessings);
  }

  /** The next prayer of the day. */
  get wish(): SwopWishTemplate | null {
    const next = GameData.profile.activityData[this.rules.fields.wishes] + 1;
    return GameConfig.getSheetList(this.rules.sheets.wish, 'id').findLast(({ num }) => num === next) ?? null;
  }

  get isWishDue(): boolean {
    const { wish } = this;
    return !!wish && GameData.itemData.getItemNum(DAILY_POINTS) >= wish.need;
  }

  get isBoxOpened(): boolean {
    return DateUtil.isToday(GameData.profile.activityData[this.rules.fields.boxTime]);
  }

  /** The box takes one of each blessing. */
  get isBoxDue(): boolean {
    return !this.isBoxOpened && this.blessings.every((id) => GameData.itemData.getItemNum(id) > 0);
  }

  get awards(): SwopTemplate[] {
    return GameConfig.getSheetList(this.rules.sheets.award, 'order');
  }

  /** How often the award was taken in this run. */
  countTaken({ id }: SwopTemplate): number {
    return GameData.profile.activityData[this.rules.fields.awards][id] ?? 0;
  }

  isAwardDue(award: SwopTemplate): boolean {
    const { consumeItem: cost } = award;
    return this.countTaken(award) < award.count && (!cost || GameUtil.checkItemConsume(cost));
  }

  /** What players ask each other for, the newest first. */
  get helps(): SwopHelp[] {
    return [...GameData.profile.activityData[this.rules.fields.helps]].reverse();
  }
}

export const mergeSwop = new Swop(mergeSwopRules);
export const openSwop = new Swop(openSwopRules);

/** Whoever gives a blessing away keeps one. */
export const canSpare = (blessing: number) => GameUtil.checkItem(blessing, 2);
