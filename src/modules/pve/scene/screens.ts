import { Facade, Service } from '@/core/mvc';
import { loader } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens, scene } from '@/view';
import { PveClearanceCmd, PveSceneCmd, PveSceneNavigateCmd } from '../commands';
import { PveClearanceView } from './PveClearanceView';
import { PveClearanceViewMediator } from './PveClearanceViewMediator';
import { PveSceneNavigateView } from './PveSceneNavigateView';
import { PveSceneNavigateViewMediator } from './PveSceneNavigateViewMediator';
import { PveSceneView } from './PveSceneView';
import { PveSceneViewMediator } from './PveSceneViewMediator';

registerScreens([
  popup(PveClearanceCmd, PveClearanceViewMediator, () => new PveClearanceView()),
  guarded(
    replaceScene,
    scene(PveSceneCmd, PveSceneViewMediator, (context) => new PveSceneView(context)),
  ),
  popup(PveSceneNavigateCmd, PveSceneNavigateViewMediator, () => new PveSceneNavigateView()),
]);

/** The next scene takes the place of the one before only now that it can be seen. */
function replaceScene(command: PveSceneCmd, open: () => void): void {
  const { currScene } = GameData.pveData;
  if (!currScene) return;
  if (currScene.map) {
    Facade.notify('PVE_SCENE_REMOVE');
    open();
    return;
  }
  const again = (file: unknown) => {
    if (currScene !== GameData.pveData.currScene) return;
    // While the network is down it is worth waiting for.
    if (!file && Service.isConnected()) currScene.doWithoutMap();
    replaceScene(command, open);
  };
  loader.load(currScene.getMapUrl(), again, null, 'json', 0);
}
