import { notBuilt, Service } from '@/core/mvc';
import type { FightRecord } from '@/model/meta/fight/FightRecord';

/** The team tournament. */
export class ApexService extends Service {
  /** A stored fight of the finals, which are shown with their own title. */
  setReplayData(_record: FightRecord): void {
    notBuilt('ApexService.setReplayData');
  }

  /** Tells the server that the team's chat has been read. */
  apexReadChat(): void {
    notBuilt('ApexService.apexReadChat');
  }
}
