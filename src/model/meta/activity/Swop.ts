import type { SwopTemplate, SwopWishTemplate } from '@/conf/activity/swop';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { DAILY_POINTS } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import type { Activity } from './Activity';
import type { SwopHelp, SwopHelpRecord, SwopRules } from './swopRules';

/** Blessings that players pray for, swap, and give for the box of the day; what that brings buys awards. */
export class Swop extends Updater {
  /** The prayers of the day to which `clearTime` belongs. */
  wishes = 0;
  clearTime = 0;
  /** When the box of the day was opened. */
  boxTime = 0;
  /** How often each award was taken in this run. */
  taken: Record<number, number> = {};
  /** What players ask each other for, the newest first. */
  helps: SwopHelp[] = [];
  /** When the player has asked. */
  helpTime = 0;

  /** Kept apart from the fields, which a new login empties. */
  readonly #rules: SwopRules;

  constructor(rules: SwopRules) {
    super();
    this.#rules = rules;
  }

  get rules(): SwopRules {
    return this.#rules;
  }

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
    const next = this.wishes + 1;
    return GameConfig.getSheetList(this.rules.sheets.wish, 'id').findLast(({ num }) => num === next) ?? null;
  }

  get isWishDue(): boolean {
    const { wish } = this;
    return !!wish && GameData.itemData.getItemNum(DAILY_POINTS) >= wish.need;
  }

  get isBoxOpened(): boolean {
    return DateUtil.isToday(this.boxTime);
  }

  /** The box takes one of each blessing. */
  get isBoxDue(): boolean {
    return !this.isBoxOpened && this.blessings.every((id) => GameData.itemData.getItemNum(id) > 0);
  }

  get awards(): SwopTemplate[] {
    return GameConfig.getSheetList(this.rules.sheets.award, 'order');
  }

  countTaken({ id }: SwopTemplate): number {
    return this.taken[id] ?? 0;
  }

  isAwardDue(award: SwopTemplate): boolean {
    const { consumeItem: cost } = award;
    return this.countTaken(award) < award.count && (!cost || GameUtil.checkItemConsume(cost));
  }

  /** They come with the oldest first. */
  setHelps(records: SwopHelpRecord[] | null = null): void {
    this.helps = (records ?? [])
      .map(({ mergeSwopHelpId, openSwopHelpId, ...help }) => ({
        ...help,
        helpId: mergeSwopHelpId ?? openSwopHelpId ?? 0,
      }))
      .reverse();
  }
}

/** Whoever gives a blessing away keeps one. */
export const canSpare = (blessing: number) => GameUtil.checkItem(blessing, 2);
