import { notBuilt, Service } from '@/core/mvc';

/** The inn: its map, guests, waiters and orders. */
export class InnService extends Service {
  /** Whether heroes could work there. */
  checkProfessionTip(): void {
    notBuilt('InnService.checkProfessionTip');
  }

  /** Loads the inn once its feature is open. */
  loadMap(_opened = false): void {
    notBuilt('InnService.loadMap');
  }
}
