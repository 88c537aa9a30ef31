/*
 * Registers three inn screens, and ties each command to its mediator and the maker of its view.
 * The inn itself opens through a guard; the two popups open without one.
 */
import { Facade } from '@/core/mvc';
import { NETWORK_LOST } from '@/core/mvc/scripts';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { InnService } from '@/model/service/common/inn/InnService';
import { guarded, popup, registerScreens, scene } from '@/view';
import { InnCmd, InnOfflineCmd, InnYaoHeCmd } from '../commands';
import { InnView } from './InnView';
import { InnViewMediator } from './InnViewMediator';
import { InnOfflineView } from './offline/InnOfflineView';
import { InnOfflineViewMediator } from './offline/InnOfflineViewMediator';
import { InnYaoHeView } from './yaohe/InnYaoHeView';
import { InnYaoHeViewMediator } from './yaohe/InnYaoHeViewMediator';

// needMap can be named here, above its own lines, because function declarations are hoisted.
registerScreens([
  guarded(
    needMap,
    scene(InnCmd, InnViewMediator, () => new InnView()),
  ),
  popup(InnOfflineCmd, InnOfflineViewMediator, (award) => new InnOfflineView(award)),
  popup(InnYaoHeCmd, InnYaoHeViewMediator, () => new InnYaoHeView()),
]);

/** Without its map the inn stays shut, and the player where he is. */
function needMap(_command: InnCmd, open: () => void): void {
  if (!GameData.innData.scene?.map) {
    TipsView.showAlert(NETWORK_LOST);
    return;
  }
  // Called before the screen opens; the refused path above never reaches it.
  Facade.getService(InnService).loadMap();
  open();
}
