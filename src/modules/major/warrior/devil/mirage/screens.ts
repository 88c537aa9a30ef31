import { page, popup, registerScreens } from '@/view';
import { DevilMirageAwardReceiveCmd, DevilMirageHighOpenCmd } from '../../../commands';
import { DevilMirageAwardReceiveView } from './DevilMirageAwardReceiveView';
import { DevilMirageAwardReceiveViewMediator } from './DevilMirageAwardReceiveViewMediator';
import { DevilMirageHighOpenView } from './DevilMirageHighOpenView';
import { DevilMirageHighOpenViewMediator } from './DevilMirageHighOpenViewMediator';
import { DevilMirageView } from './DevilMirageView';
import { DevilMirageViewMediator } from './DevilMirageViewMediator';

registerScreens([
  page(1004010401, () => new DevilMirageViewMediator(new DevilMirageView())),
  popup(DevilMirageAwardReceiveCmd, DevilMirageAwardReceiveViewMediator, () => new DevilMirageAwardReceiveView()),
  popup(DevilMirageHighOpenCmd, DevilMirageHighOpenViewMediator, (type) => new DevilMirageHighOpenView(type)),
]);
