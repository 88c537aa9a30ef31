import { Facade } from '@/core/mvc';
import type { Samples } from '../../../../../test/sample';
import { PveSceneViewMediator } from '../../../pve/scene/PveSceneViewMediator';
import { FestivalCmd } from '../../commands';

const CLERK = 10010004;
const open = () => FestivalCmd.start(501817);

export default {
  purse: { open },
  taken: { open, taps: ['領取'] },
  giver: { from: 'scene', open: () => Facade.getMediator(PveSceneViewMediator)!.checkPointClick(CLERK) },
} satisfies Samples;
