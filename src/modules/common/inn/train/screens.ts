import { popup, registerScreens } from '@/view';
import { TrainCmd, TrainFormationCmd } from '../../commands';
import { TrainFormationView } from './TrainFormationView';
import { TrainFormationViewMediator } from './TrainFormationViewMediator';
import { TrainView } from './TrainView';
import { TrainViewMediator } from './TrainViewMediator';

registerScreens([
  popup(TrainCmd, TrainViewMediator, () => new TrainView()),
  popup(TrainFormationCmd, TrainFormationViewMediator, (roomId) => new TrainFormationView(roomId)),
]);
