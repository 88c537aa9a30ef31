import { GameConfig } from '@/conf/GameConfig';
import type { FurnitureSkinTemplate } from '@/conf/inn/FurnitureSkinTemplate';
import type { FurnitureLevelTemplate, FurnitureTemplate, InnTroubleTemplate } from '@/conf/inn/inn';
import type { Goods } from '@/core/ui';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { DateUtil } from '@/utils/DateUtil';

/** A piece of the inn's furniture, owned or not. */
export class Furniture extends Flagable {
  /** Its category's tab is open among the skins. */
  static readonly FLAG_SELECTED = 1;
  static readonly FLAG_CAN_UPGRADE = 2;
  /** A skin of its kind can be activated, whichever piece is far enough for it. */
  static readonly FLAG_SKIN_TO_ACTIVATE = 4;
  static readonly FLAG_CAN_UNLOCK = 8;
  /** Nothing but goods is missing for its next level. */
  static readonly FLAG_COST_MISSING = 16;
  /** A skin that fits it is new. */
  static readonly FLAG_NEW_SKIN = 32;

  /** The answers of `checkUnLock`. */
  static readonly UNLOCK_LEVEL_LOW = 0;
  static readonly UNLOCK_FREE = 1;
  static readonly UNLOCK_PAID = 2;
  static readonly UNLOCK_COST_MISSING = 3;

  /** The answers of `checkUpgrade`. */
  static readonly UPGRADE_DONE = 0;
  static readonly UPGRADE_READY = 1;
  static readonly UPGRADE_LEVEL_LOW = 2;
  static readonly UPGRADE_COST_MISSING = 3;

  templateId = 0;
  /** 0 while it isn't owned. */
  level = 0;
  skin = 0;
  /** When the upgrade that is under way ends, and when the server was last asked to end it. */
  upgradeFinishTime = 0;
  requestTime = 0;
  /** What it has made and nobody has collected, counted up to that time. */
  award: Goods | null = null;
  lastAwardTime = 0;
  troubleId = 0;

  get troublePos(): { x: number; y: number } {
    return this.getTemplate().troublePos;
  }

  getTemplate(): FurnitureTemplate {
    return GameConfig.getFurnitureTemplate(this.templateId)!;
  }

  getLevelTemplate(): FurnitureLevelTemplate | null {
    return GameConfig.getFurnitureLevelTemplate(this.templateId, this.level);
  }

  getNextLevelTemplate(): FurnitureLevelTemplate | null {
    return GameConfig.getFurnitureLevelTemplate(this.templateId, this.level + 1);
  }

  /** By how much it raises what all meals bring at that level, in percent. */
  getEatMoneyExtra(level: number): number {
    return GameConfig.getFurnitureLevelTemplate(this.templateId, level)?.eatMoneyExtra ?? 0;
  }

  get isUpgrading(): boolean {
    return this.upgradeFinishTime > DateUtil.now();
  }

  /** Whether the player can buy it, and what keeps him from it. */
  checkUnLock(): number {
    const { innLevel, unlockConsume } = this.getTemplate();
    if (GameData.innData.inn.level < innLevel) return Furniture.UNLOCK_LEVEL_LOW;
    if (!unlockConsume.length) return Furniture.UNLOCK_FREE;
    return GameUtil.checkItemConsumeList(unlockConsume) ? Furniture.UNLOCK_PAID : Furniture.UNLOCK_COST_MISSING;
  }

  /** Whether the player can raise it, and what keeps him from it. */
  checkUpgrade(): number {
    const { innLevel = 0, consumeItems = [] } = this.getLevelTemplate() ?? {};
    if (!consumeItems.length || this.upgradeFinishTime) return Furniture.UPGRADE_DONE;
    if (GameData.innData.inn.level < innLevel) return Furniture.UPGRADE_LEVEL_LOW;
    return GameUtil.checkItemConsumeList(consumeItems) ? Furniture.UPGRADE_READY : Furniture.UPGRADE_COST_MISSING;
  }

  getSkinTemplate(): FurnitureSkinTemplate | null {
    return GameConfig.getFurnitureSkinTemplate(this.skin);
  }

  getTroubleTemplate(): InnTroubleTemplate | null {
    return GameConfig.getInnTroubleTemplate(this.troubleId);
  }
}
