import { ClientConfig } from '@/conf/ClientConfig';
import { Command, Facade, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { phoneTime } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AbstractModule } from '@/view';
import { DebugFloatCmd } from './commands';
import { MagicCodeService } from './MagicCodeService';

class ConsoleModule extends AbstractModule {
  protected override readonly screens = [];

  /** The debug button has no bar of tools yet: it leads straight to the operators' page. */
  override run(command: Command): void {
    if (!(command instanceof DebugFloatCmd)) super.run(command);
    else if (!Service.isConnected() || !GameData.inited) TipsView.showAlert('角色未登入');
    else Facade.getService(MagicCodeService).showDebugFrame(`${ClientConfig.getGmPath()}dt_system?${phoneTime()}`);
  }
}

Command.register('debug', new ConsoleModule());
