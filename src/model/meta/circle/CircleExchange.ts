/*
 * Joins a configured ware with the player's state to tell whether it can be bought. The template
 * is looked up by `templateId` on each call; `bought` is the only changing value declared here.
 * Unlocking, remaining count and price are separate checks, so a caller must ask for each one it
 * needs.
 */
import type { CircleExchangeTemplate } from '@/conf/circle/circle';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import type { CircleExchangeFloor } from './CircleExchangeFloor';

/** A ware of the circle's exchange. */
export class CircleExchange extends Updater {
  bought = 0;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): CircleExchangeTemplate {
    return GameConfig.getCircleExchangeTemplate(this.templateId)!;
  }

  getFloor(): CircleExchangeFloor | null {
    const { floor } = this.getTemplate();
    return (
      GameData.profile.activityData.circleExchanges.circleExchangeFloorList.find(
        ({ templateId }) => templateId === floor,
      ) ?? null
    );
  }

  isUnlock(): boolean {
    // A floor missing from the list counts as closed.
    return !!this.getFloor()?.unlock && this.checkLimit();
  }

  /** How many are left; without a limit there is no end. */
  get left(): number {
    const { limit } = this.getTemplate();
    // With a limit of 5, 7 bought gives 0, not -2. A limit of 0 gives infinity, which keeps
    // `hasBuyCount` true.
    return limit > 0 ? Math.max(0, limit - this.bought) : Number.POSITIVE_INFINITY;
  }

  hasBuyCount(): boolean {
    return this.left > 0;
  }

  hasEnoughConsume(): boolean {
    const { consume } = this.getTemplate();
    return !consume || GameUtil.checkItemConsume(consume);
  }

  /** The player has what its buyer must have. */
  checkLimit(): boolean {
    const { limitType, limitParams } = this.getTemplate();
    if (limitType !== 'formStar') return true;
    const [formId, star] = limitParams;
    const form = GameData.warriorData.formMap[formId];
    // An entry in the map isn't enough: with params [7, 3], form 7 must be active and have at
    // least 3 stars.
    return !!form?.actived && form.star >= star;
  }

  /** What that is. `end` stands behind it, such as a line break. */
  limitTextOf(end = ''): string {
    const { limitType, limitParams } = this.getTemplate();
    const [formId, star] = limitParams;
    // A star of 0 or a form without a template ends in an empty text.
    const name = limitType === 'formStar' && star && GameConfig.getWarriorFormTemplate(formId)?.name;
    return name ? GameResource.fill('{0}{1}星{2}可購買', name, star, end) : '';
  }
}
