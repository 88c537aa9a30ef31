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

  /** Asks for a scene. False when the player may not go there, which he has been told then. */
  enter(_sceneId: number, _entryId = 0, _popupFeatureId = 0, _force = false, _world = false): boolean {
    notBuilt('PveService.enter');
    return false;
  }

  /** The marks over the heads of those who give quests or wait for them. */
  checkNpcQuests(): void {
    notBuilt('PveService.checkNpcQuests');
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
