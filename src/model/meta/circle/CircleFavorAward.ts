import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** A box that joy fills. It holds fragments of the partner, the more the higher his level. */
export class CircleFavorAward extends Updater {
  available = false;
  received = false;

  constructor(
    readonly id: number,
    /** The joy that it needs. */
    readonly exp: number,
    /** The count for each level. */
    private readonly nums: readonly number[],
  ) {
    super();
  }

  /** As it was when he was chosen; for a mere pick, as it is now. */
  get award(): AwardItem {
    const { profile, circleActivityData } = GameData;
    const { circleFavorWarriorId, currCircleFavorLevel, circleFavorWarriorLevel } = profile.activityData.circleFavor;
    const { shownFormId } = circleActivityData;
    const level = circleFavorWarriorId ? currCircleFavorLevel : (circleFavorWarriorLevel[shownFormId] ?? 1);
    const fragment = GameConfig.getWarriorFormTemplate(shownFormId)?.fragment ?? 0;
    return AwardItem.createBy(fragment, this.numAt(level));
  }

  numAt(level: number): number {
    return this.nums[level - 1] ?? this.nums.at(-1) ?? 0;
  }
}
