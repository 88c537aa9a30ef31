import { GameConfig } from '@/conf/GameConfig';
import type { ElementPointTemplate, ElementTierTemplate } from '@/conf/trial/trial';
import { GameData } from '@/model/meta/GameData';
import { type Fields, Updater } from '@/model/meta/Updater';

export type ElementTierData = { templateId: number } & Fields<ElementTier>;

/** A tier of the elements, whose five guards may be fought in any order. */
export class ElementTier extends Updater {
  templateId = 0;
  /** The guards who have fallen. */
  passPoint: number[] = [];
  /** The award for all five was taken. */
  receivePass = false;

  getTemplate(): ElementTierTemplate {
    return GameConfig.getElementTierTemplate(this.templateId)!;
  }

  getNextTemplate(): ElementTierTemplate | null {
    return GameConfig.getElementTierTemplate(this.templateId + 1);
  }

  /** In the order of their places. */
  get tierPointList(): ElementPointTemplate[] {
    return GameConfig.getGroup('elementPoint', 'tier', this.templateId).sort((a, b) => a.id - b.id);
  }

  /** All have fallen, and the award can be taken. */
  receive(): boolean {
    return this.tierPointList.every(({ id }) => this.passPoint.includes(id));
  }
}

/** Who has passed a tier first. That pays everybody. */
export class ElementTierRecord extends Updater {
  tier = 0;
  name = '';

  get received(): boolean {
    return GameData.profile.commonData.elementTierAwards.includes(this.tier);
  }

  checkAvailable(): boolean {
    return !this.received;
  }
}
