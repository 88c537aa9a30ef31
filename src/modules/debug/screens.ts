import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { phoneTime } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { byHand, registerScreens } from '@/view';
import { DebugFloatCmd } from './commands';
import { MagicCodeService } from './MagicCodeService';

registerScreens([byHand(DebugFloatCmd, showOperatorsPage)]);

/** The debug button has no bar of tools yet: it leads straight to the operators' page. */
function showOperatorsPage(): void {
  if (!Service.isConnected() || !GameData.inited) TipsView.showAlert('角色未登入');
  else Facade.getService(MagicCodeService).showDebugFrame(`${ClientConfig.getGmPath()}dt_system?${phoneTime()}`);
}
