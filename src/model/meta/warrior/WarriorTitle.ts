import { GameConfig } from '@/conf/GameConfig';
import type { WarriorTitleTemplate } from '@/conf/warrior/warrior';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** Items that bring titles. */
const TITLE_ITEM = 322;

/** A title that stands over the player's name. */
export class WarriorTitle extends Updater {
  constructor(readonly templateId: number) {
    super();
  }

  /** ms; 0: it never ends. Undefined for a title that the player has never had. */
  get expireTime(): number | undefined {
    return GameData.profile.simpleData.warriorTitlesMap[this.templateId];
  }

  getTemplate(): WarriorTitleTemplate {
    return GameConfig.getWarriorTitleTemplate(this.templateId)!;
  }

  isActivated(): boolean {
    const { expireTime } = this;
    return expireTime === 0 || (expireTime !== undefined && expireTime > DateUtil.now());
  }

  /** The player lacks it, and an item that brings it lies in the bag. */
  isActivatable(): boolean {
    return !this.isActivated() && this.isHeld();
  }

  /** It ends some time, and an item in the bag can put that off. */
  canAddTime(): boolean {
    return this.isActivated() && this.expireTime !== 0 && this.isHeld();
  }

  isWorn(): boolean {
    return GameData.profile.warriorTitle[this.getTemplate().type] === this.templateId;
  }

  /** The items that bring it: the one with its own id, and those that have it as their target. */
  getItemIds(): number[] {
    const items = GameConfig.getGroup('item', 'category', TITLE_ITEM);
    return items.filter(({ id, target }) => (target || id) === this.templateId).map(({ id }) => id);
  }

  private isHeld(): boolean {
    return this.getItemIds().some((id) => GameUtil.checkItem(id, 1));
  }
}
