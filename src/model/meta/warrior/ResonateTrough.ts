import { GameConfig } from '@/conf/GameConfig';
import type { ResonateTroughTemplate } from '@/conf/warrior/warrior';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import type { Warrior } from './Warrior';

export interface TroughRecord {
  templateId: number;
  unLock?: boolean;
  coldTime?: number;
  warriorId?: number;
}

/** A slot of the platform. Whoever stands in it has the platform's talent and cultivation. */
export class ResonateTrough extends Updater {
  unLock = false;
  /** Until then it takes nobody, in ms. */
  coldTime = 0;
  /** 0 or less: empty. */
  warriorId = 0;

  constructor(readonly templateId: number) {
    super();
  }

  get state(): 'locked' | 'occupied' | 'cooling' | 'free' {
    if (!this.unLock) return 'locked';
    if (this.warriorId > 0) return 'occupied';
    return this.coldTime > DateUtil.now() ? 'cooling' : 'free';
  }

  /** A slot that is empty or doesn't cool may come without these. */
  override setData(record: TroughRecord): void {
    super.setData({ coldTime: 0, warriorId: 0, ...record });
  }

  getTemplate(): ResonateTroughTemplate {
    return GameConfig.getResonateTroughTemplate(this.templateId)!;
  }

  getWarrior(): Warrior | null {
    return GameData.warriorData.getWarrior(this.warriorId);
  }
}
