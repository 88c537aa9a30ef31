import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { VivoAchieveTemplate } from './VivoAchieveTemplate';

/** Which taps are counted, and for whom. */
export class LogClickTypeTemplate extends Template {
  id = 0;
  levelReq = 0;
  openDay = 0;
  /** Seconds until the same tap counts again. */
  checkTime = 0;
}

/** An event that the regional edition's SDK is told of. */
export class KvtEventTemplate extends Template {
  id = 0;
  /** Its name there. */
  key = '';
}

export const platformSheets = {
  getKvtEventTemplate: sheet(() => KvtEventTemplate),
  getLogClickTypeTemplate: sheet(() => LogClickTypeTemplate),
  getVivoAchieveTemplate: sheet(() => VivoAchieveTemplate),
};
