import { Facade } from '@/core/mvc';
import type { Samples } from '../../../../../test/sample';
import { PveSceneViewMediator } from '../../../pve/scene/PveSceneViewMediator';
import { FestivalCmd } from '../../commands';

const CLERK = 10010004;
const open = () => FestivalCmd.start(501817);

const askClerk = () => Facade.getMediator(PveSceneViewMediator)!.people.address(CLERK);

export default {
  purse: { from: 'scene', open },
  taken: { open, taps: ['領取'] },
  giver: { from: 'scene', open: askClerk },
  asked: { from: 'scene', open: askClerk, taps: ['討紅包'] },
} satisfies Samples;
