import { notBuilt, Service } from '@/core/mvc';

/** What the player sets: music, name, avatar. */
export class SettingService extends Service {
  playDefaultMusic(): void {
    notBuilt('SettingService.playDefaultMusic');
  }
}
