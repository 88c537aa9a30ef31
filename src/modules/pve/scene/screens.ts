/*
 * Ties three commands to the mediators and views that open for them, as a side effect of importing
 * the module. Two are popups whose views take no arguments; the scene is wrapped in guarded with
 * replaceScene, and its view is built from a context.
 */
import { replaceScene } from '@/component/scene/replaceScene';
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
