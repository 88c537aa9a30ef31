import { notBuilt, Service } from '@/core/mvc';

/** Spirits and the search for them. */
export class ElfService extends Service {
  checkQuestsElfTreasureTip(): void {
    notBuilt('ElfService.checkQuestsElfTreasureTip');
  }
}
