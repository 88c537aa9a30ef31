import { GameConfig } from '@/conf/GameConfig';
import type { CarrySwordAwardTemplate } from '@/conf/summon/summon';
import { GameData } from '@/model/meta/GameData';

/** What a milestone counts. */
export const [BY_RECHARGE, BY_SUMMONS] = [1, 2];

/** A milestone of the carry sword. */
export class CarrySword {
  constructor(readonly templateId: number) {}

  get received(): boolean {
    return GameData.profile.simpleData.carrySwordReceiveds.includes(this.templateId);
  }

  /** Reached, and still to be taken. */
  get available(): boolean {
    return !this.received && this.progress >= this.getTemplate().grade;
  }

  get progress(): number {
    const { lotteryCardCount, carrySwordRecharge } = GameData.profile.simpleData;
    return this.getTemplate().type === BY_SUMMONS ? lotteryCardCount : carrySwordRecharge;
  }

  getTemplate(): CarrySwordAwardTemplate {
    return GameConfig.getCarrySwordAwardTemplate(this.templateId)!;
  }
}

/** The milestones of one kind in the stage that is on. */
export interface CarrySwordTab {
  type: number;
  carrySwordList: CarrySword[];
}
