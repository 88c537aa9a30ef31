import { notBuilt, Service } from '@/core/mvc';
import type { AreaActivity } from '@/model/meta/AreaActivity';

/** The dragon tournament. */
export class DragonService extends Service {
  checkActivityData(_activity: AreaActivity | null): void {
    notBuilt('DragonService.checkActivityData');
  }
}
