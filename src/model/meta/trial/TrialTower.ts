import type { PointLevelTemplate } from '@/conf/fight/fight';
import { GameConfig } from '@/conf/GameConfig';
import type { TowerPointAwardTemplate, TowerPointTemplate, TowerTemplate } from '@/conf/trial/trial';
import { type Fields, Updater } from '@/model/meta/Updater';

export type TrialTowerRecord = { templateId: number } & Fields<TrialTower>;

/** What having passed a floor brings once, and how it stands. */
export interface TowerPointAward {
  templateId: number;
  /** Its floor was passed. */
  available: boolean;
  received: boolean;
  getTemplate(): TowerPointAwardTemplate;
}

/** A tower of floors, which are fought one after another. They are grouped into levels. */
export class TrialTower extends Updater {
  templateId = 0;
  /** The last floor that was passed; 0: none. */
  currentPointId = 0;
  /** The level that the player was last led up to. */
  lastLevel = 0;
  /** The one on which he stood when the day began. */
  todayLoginLevel = 0;
  receivedPointAward: number[] = [];
  receivedLevel = 0;

  getTowerTemplate(): TowerTemplate {
    return GameConfig.getTowerTemplate(this.templateId)!;
  }

  getCurrentPointTemplate(): TowerPointTemplate | null {
    return GameConfig.getTowerPointTemplate(this.currentPointId);
  }

  /** The floor to fight next; null when all are passed. */
  getNextPointTemplate(): TowerPointTemplate | null {
    const current = this.getCurrentPointTemplate();
    return GameConfig.getTowerPointTemplate(current ? current.nextPoint : this.getTowerTemplate().firstPoint);
  }

  /** The id of the level on which the next floor lies. */
  getCurrentLevel(): number {
    return (this.getNextPointTemplate() ?? this.getCurrentPointTemplate())?.level ?? 0;
  }

  getLevelTemplate(): PointLevelTemplate {
    return GameConfig.getPointLevelTemplate(this.getCurrentLevel())!;
  }

  getTodayLoginLevel(): PointLevelTemplate {
    return GameConfig.getPointLevelTemplate(this.todayLoginLevel) ?? this.getLevelTemplate();
  }

  /** Nobody is led up to the lowest one. */
  private get ledLevel(): number {
    return this.lastLevel || (GameConfig.getTowerPointTemplate(this.getTowerTemplate().firstPoint)?.level ?? 0);
  }

  /** A level is passed, and the player hasn't been led up to the next one yet. */
  useOldData(): boolean {
    return this.getCurrentLevel() > this.ledLevel;
  }

  /** The level on which the player is to be seen. */
  getShownLevel(): PointLevelTemplate {
    return (this.useOldData() && GameConfig.getPointLevelTemplate(this.ledLevel)) || this.getLevelTemplate();
  }

  /** The floors of that level, the highest first. */
  getPointTemplateList(): TowerPointTemplate[] {
    return GameConfig.getGroup('towerPoint', 'level', this.getShownLevel().id).sort((a, b) => b.floor - a.floor);
  }

  get towerPointAwardList(): TowerPointAward[] {
    return GameConfig.getGroup('towerPointAward', 'tower', this.templateId).map((template) => ({
      templateId: template.id,
      available: this.currentPointId >= template.point,
      received: this.receivedPointAward.includes(template.id),
      getTemplate: () => template,
    }));
  }

  /** How many awards wait to be claimed. */
  getPointAwardCountUnreceived(): number {
    return this.towerPointAwardList.filter(({ available, received }) => available && !received).length;
  }
}
