import type { AchieveQuestTemplate } from '@/conf/achieve/achieve';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { type Fields, Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** An achievement. */
export class Achieve extends Updater {
  static readonly TYPE_HIDE = 4;
  static readonly TYPE_LIMIT = 5;
  static readonly TYPE_MAZE = 99;

  templateId = 0;
  reached = false;
  received = false;
  /** How much of the goal is done. */
  num = 0;
  /** When the present cycle of a limited one began. */
  refreshTime = 0;
  /** The player has been told of it. */
  showTiped = false;

  /** A lost connection is no reason to tell the player again. */
  override dropData(): void {
    const { showTiped } = this;
    super.dropData();
    this.showTiped = showTiped;
  }

  /** In a new cycle nothing is done yet, and the record leaves that out. */
  override setData(record: Fields<Achieve>): void {
    super.setData({ num: 0, reached: false, received: false, ...record });
  }

  getTemplate(): AchieveQuestTemplate {
    return GameConfig.getAchieveQuestTemplate(this.templateId)!;
  }

  getNeedNum(): number {
    return this.num;
  }

  /** Of a limited one. */
  get endTime(): number {
    return this.refreshTime + this.getTemplate().cycle;
  }

  isOver(): boolean {
    return this.endTime <= DateUtil.now();
  }

  /** A hidden one keeps its goal to itself until it is reached, or somebody has helped. */
  isSecret(): boolean {
    const isHidden = this.getTemplate().type === Achieve.TYPE_HIDE;
    return isHidden && !this.reached && !(this.templateId in GameData.achieveData.hideAchieveUnlockMap);
  }

  isOpen(): boolean {
    return GameData.profile.level >= this.getTemplate().level;
  }

  isFeatureOpen(): boolean {
    const { feature } = this.getTemplate();
    return feature <= 0 || GameData.featureData.isFeatureOpen(feature);
  }

  /** Its award waits. */
  canReceive(): boolean {
    return this.reached && !this.received && this.isOpen() && this.isFeatureOpen();
  }
}
