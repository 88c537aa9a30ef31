/*
 * Registers the award popup, the popup for changing the scene and the hang-up scene itself, each
 * as a command with its mediator and a factory for its view. It works by being imported and
 * exports nothing.
 */
import { replaceScene } from '@/component/scene/replaceScene';
import { guarded, popup, registerScreens, scene } from '@/view';
import { PveHangUpAwardCmd, PveHangUpChangeSceneCmd, PveHangUpSceneCmd } from '../../commands';
import { PveHangUpAwardView } from './PveHangUpAwardView';
import { PveHangUpAwardViewMediator } from './PveHangUpAwardViewMediator';
import { PveHangUpChangeSceneView } from './PveHangUpChangeSceneView';
import { PveHangUpChangeSceneViewMediator } from './PveHangUpChangeSceneViewMediator';
import { PveHangUpSceneView } from './PveHangUpSceneView';
import { PveHangUpSceneViewMediator } from './PveHangUpSceneViewMediator';

// Only the scene's view is built from the context, and only its opening passes through
// `replaceScene`.
registerScreens([
  popup(PveHangUpAwardCmd, PveHangUpAwardViewMediator, () => new PveHangUpAwardView(true)),
  popup(PveHangUpChangeSceneCmd, PveHangUpChangeSceneViewMediator, () => new PveHangUpChangeSceneView(true)),
  guarded(
    replaceScene,
    scene(PveHangUpSceneCmd, PveHangUpSceneViewMediator, (context) => new PveHangUpSceneView(context)),
  ),
]);
