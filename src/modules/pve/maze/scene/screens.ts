import { guarded, registerScreens, scene } from '@/view';
import { MazeSceneCmd } from '../../commands';
import { MazeSceneView } from './MazeSceneView';
import { MazeSceneViewMediator } from './MazeSceneViewMediator';
import { openLevel } from './openLevel';

registerScreens([
  guarded(
    openLevel,
    scene(MazeSceneCmd, MazeSceneViewMediator, () => new MazeSceneView()),
  ),
]);
