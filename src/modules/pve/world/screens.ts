import { loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ground, guarded, registerScreens } from '@/view';
import { WORLD_MAP, WorldCmd } from '../commands';
import { WorldView } from './WorldView';
import { WorldViewMediator } from './WorldViewMediator';

registerScreens([
  guarded(
    needMap,
    ground(WorldCmd, WorldViewMediator, () => new WorldView()),
  ),
]);

/** While the network is down, the way goes on without a map. */
function needMap(command: WorldCmd, open: () => void): void {
  if (loader.getRes(AssetsUtil.getMapInfoUrl(WORLD_MAP))) open();
  else command.notOpened();
}
