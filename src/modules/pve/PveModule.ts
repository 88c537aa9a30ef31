import { Command, Facade, Service } from '@/core/mvc';
import { loader } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { AbstractModule, ground, lowPopup, popup, scene } from '@/view';
import {
  DramaCmd,
  PveClearanceCmd,
  PvePlaceCmd,
  PveSceneCmd,
  PveSceneNavigateCmd,
  WORLD_MAP,
  WorldCmd,
} from './commands';
import { DramaView } from './drama/DramaView';
import { DramaViewMediator } from './drama/DramaViewMediator';
import { PvePlaceView } from './place/PvePlaceView';
import { PvePlaceViewMediator } from './place/PvePlaceViewMediator';
import { PveClearanceView } from './scene/PveClearanceView';
import { PveClearanceViewMediator } from './scene/PveClearanceViewMediator';
import { PveSceneNavigateView } from './scene/PveSceneNavigateView';
import { PveSceneNavigateViewMediator } from './scene/PveSceneNavigateViewMediator';
import { PveSceneView } from './scene/PveSceneView';
import { PveSceneViewMediator } from './scene/PveSceneViewMediator';
import { WorldView } from './world/WorldView';
import { WorldViewMediator } from './world/WorldViewMediator';

class PveModule extends AbstractModule {
  protected override readonly screens = [
    scene(PveSceneCmd, PveSceneViewMediator, (context) => new PveSceneView(context)),
    lowPopup(DramaCmd, DramaViewMediator, (context) => new DramaView(context)),
    popup(PveSceneNavigateCmd, PveSceneNavigateViewMediator, () => new PveSceneNavigateView()),
    popup(PveClearanceCmd, PveClearanceViewMediator, () => new PveClearanceView()),
    ground(WorldCmd, WorldViewMediator, () => new WorldView()),
    popup(PvePlaceCmd, PvePlaceViewMediator, (place) => new PvePlaceView(place || null)),
  ];

  override run(command: Command): void {
    if (command instanceof PveSceneCmd) this.replaceScene(command);
    // The network is down: the way goes on without a map.
    else if (command instanceof WorldCmd && !loader.getRes(AssetsUtil.getMapInfoUrl(WORLD_MAP))) command.notOpened();
    else super.run(command);
  }

  /** The next scene takes the place of the one before only now that it can be seen. */
  private replaceScene(command: PveSceneCmd): void {
    const scene = GameData.pveData.currScene;
    if (!scene) return;
    if (scene.map) {
      Facade.notify('PVE_SCENE_REMOVE');
      super.run(command);
      return;
    }
    const again = (file: unknown) => {
      if (scene !== GameData.pveData.currScene) return;
      // While the network is down it is worth waiting for.
      if (!file && Service.isConnected()) scene.doWithoutMap();
      this.replaceScene(command);
    };
    loader.load(scene.getMapUrl(), again, null, 'json', 0);
  }
}

Command.register('pve', new PveModule());
