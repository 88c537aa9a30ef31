import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { CdRecord } from '@/model/meta/profile/Cd';
import { DateUtil } from '@/utils/DateUtil';

declare module '@/core/mvc' {
  interface Answers {
    1530: CdRecord; // a counter, as of the tries of a day, has changed
    1531: CdRecord[];
  }
  interface Notifications {
    AREA_CD_UPDATE: undefined;
  }
}

/** The numbered counters of what the player may do in a day or a week. */
export class CdService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1530, this.setCdUpdate);
    this.onRpc(1531, this.setAreaCdList);
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onTimer(this, this.checkRefill);
  }

  /** Uses come back with time, without a word of the server. */
  private checkRefill() {
    GameData.profile.checkRefill();
  }

  private setCdUpdate(record: CdRecord) {
    GameData.profile.setCd([record]);
  }

  /** Counters that the servers of an area share. */
  private setAreaCdList(records: CdRecord[]) {
    GameData.profile.setCd(records);
    this.notify('AREA_CD_UPDATE');
  }
}
