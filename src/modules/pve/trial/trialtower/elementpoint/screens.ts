import { page, popup, registerScreens } from '@/view';
import { ElementAwardPreCmd, ElementPointAwardCmd } from '../../../commands';
import { ElementAwardPreView } from './ElementAwardPreView';
import { ElementAwardPreViewMediator } from './ElementAwardPreViewMediator';
import { ElementPointAwardView } from './ElementPointAwardView';
import { ElementPointAwardViewMediator } from './ElementPointAwardViewMediator';
import { ElementPointView } from './ElementPointView';
import { ElementPointViewMediator } from './ElementPointViewMediator';

registerScreens([
  page(1005010201, () => new ElementPointViewMediator(new ElementPointView())),
  popup(ElementAwardPreCmd, ElementAwardPreViewMediator, () => new ElementAwardPreView(true)),
  popup(ElementPointAwardCmd, ElementPointAwardViewMediator, () => new ElementPointAwardView()),
]);
