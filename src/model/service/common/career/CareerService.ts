import { Service } from '@/core/mvc';
import type { Career } from '@/model/meta/career/Career';
import type { CareerRecord } from '@/model/meta/career/CareerData';
import { GameData } from '@/model/meta/GameData';

declare module '@/core/mvc' {
  interface Answers {
    1631: CareerRecord;
  }
  interface Notifications {
    /** The player has gained experience in it. */
    CAREER_UPDATE: Career;
  }
}

/** The player's levels and experience in the careers. What he does in one of them has a service of its own. */
export class CareerService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1631, this.setCareerUpdate);
  }

  private setCareerUpdate(record: CareerRecord) {
    const career = GameData.careerData.getCareerByType(record.templateId);
    if (!career) return;
    career.change(record);
    this.notify('CAREER_UPDATE', career);
  }
}
