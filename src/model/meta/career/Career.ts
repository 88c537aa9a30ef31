import type { CareerTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import { type Fields, Updater } from '@/model/meta/Updater';

/** How far the player has come in one career. */
export class Career extends Updater {
  /** 0 before the first one. */
  level = 0;
  exp = 0;

  constructor(public templateId = 0) {
    super();
  }

  getTemplate(): CareerTemplate {
    return GameConfig.getCareerTemplate(this.templateId)!;
  }

  /** A level that has just begun may come without its experience. */
  override setData(record: Fields<Career>): void {
    super.setData({ exp: 0, ...record });
  }

  /** The career is another player's now, and still the same career. */
  override dropData(): void {
    const { templateId } = this;
    super.dropData();
    this.templateId = templateId;
  }
}
