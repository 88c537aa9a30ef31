import { notBuilt, Service } from '@/core/mvc';
import { LoadingView } from '@/core/ui';

/** The walkable scenes. */
export class PveService extends Service {
  /** Sends the player to where he last stood. */
  checkEnterScene(_reconnect: boolean): void {
    notBuilt('PveService.checkEnterScene');
    LoadingView.hide();
  }

  enterPveScene(_pointId = 0, _popupFeatureId = 0, _force = false): boolean {
    notBuilt('PveService.enterPveScene');
    return false;
  }

  stopMove(): void {
    notBuilt('PveService.stopMove');
  }

  checkPveClearance(): void {
    notBuilt('PveService.checkPveClearance');
  }

  changeHangUpStatus(_skip: boolean): void {
    notBuilt('PveService.changeHangUpStatus');
  }
}
