import { GameConfig } from '@/conf/GameConfig';
import type { GuTowerPointTemplate, GuTowerTemplate } from '@/conf/trial/trial';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';

export type GuTowerRecord = { templateId: number } & Fields<GuTower>;

const FULL_STARS = 3;

/** A floor of the gu tower. Its points are fought one after another, each for up to three stars. */
export class GuTower extends Flagable {
  /** Something can be taken. */
  static readonly FLAG_DUE = 1;
  static readonly FLAG_LOCKED = 2;

  templateId = 0;
  /** Point → the stars that it has brought at best. */
  pointStarMap: Record<number, number | undefined> = {};
  /** The point that the player goes on to; 0: the first without all stars. */
  currentAttackId = 0;
  pointAwardReceiveds: number[] = [];

  getTemplate(): GuTowerTemplate {
    return GameConfig.getGuTowerTemplate(this.templateId)!;
  }

  /** From the first to the last. */
  get points(): GuTowerPointTemplate[] {
    return this.getTemplate()
      .getGuTowerPointListByFloor()
      .sort((a, b) => a.id - b.id);
  }

  getPointStar(pointId: number): number {
    return this.pointStarMap[pointId] ?? 0;
  }

  getTotalStar(): number {
    return this.points.reduce((sum, { id }) => sum + this.getPointStar(id), 0);
  }

  get mostStars(): number {
    return this.points.length * FULL_STARS;
  }

  getFirstNoPass(): GuTowerPointTemplate | null {
    return this.points.find(({ id }) => this.getPointStar(id) < FULL_STARS) ?? null;
  }

  /** The one before it has a star. */
  isPointOpen(pointId: number): boolean {
    const { points } = this;
    const before = points[points.findIndex(({ id }) => id === pointId) - 1];
    return !this.hasFlag(GuTower.FLAG_LOCKED) && (!before || this.getPointStar(before.id) > 0);
  }

  getCurrAttackId(): number {
    return this.currentAttackId || (this.getFirstNoPass()?.id ?? this.points.at(-1)?.id ?? 0);
  }

  /** Each of its points has a star. */
  isPassed(): boolean {
    return this.points.every(({ id }) => this.getPointStar(id) > 0);
  }

  /** Marks whether an award waits, and whether the player may enter. */
  checkStatus(): void {
    const { levelLimit, floor } = this.getTemplate();
    const stars = this.getTotalStar();
    const awards = this.getTemplate().getGuTowerPointAwardListByFloor();
    const isDue = awards.some(({ id, starNum }) => starNum <= stars && !this.pointAwardReceiveds.includes(id));
    const before = GameData.guTowerData.guTowerList.find((other) => other.getTemplate().floor === floor - 1);
    this.setFlag(GuTower.FLAG_DUE, isDue);
    this.setFlag(GuTower.FLAG_LOCKED, GameData.profile.level < levelLimit || before?.isPassed() === false);
  }
}
