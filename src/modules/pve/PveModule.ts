import { Command, Facade } from '@/core/mvc';
import { AbstractModule, popup, scene } from '@/view';
import { PveClearanceCmd, PveSceneCmd } from './commands';
import { PveClearanceView } from './scene/PveClearanceView';
import { PveClearanceViewMediator } from './scene/PveClearanceViewMediator';
import { PveSceneView } from './scene/PveSceneView';
import { PveSceneViewMediator } from './scene/PveSceneViewMediator';

class PveModule extends AbstractModule {
  protected override readonly screens = [
    scene(PveSceneCmd, PveSceneViewMediator, (context) => new PveSceneView(context)),
    popup(PveClearanceCmd, PveClearanceViewMediator, () => new PveClearanceView()),
  ];

  /** The next scene takes the place of the one before only now that it can be seen. */
  override run(command: Command): void {
    if (command instanceof PveSceneCmd) Facade.notify('PVE_SCENE_REMOVE');
    super.run(command);
  }
}

Command.register('pve', new PveModule());
