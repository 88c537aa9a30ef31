import { popup, registerScreens } from '@/view';
import { CareerCmd } from '../commands';
import { CareerView } from './CareerView';
import { CareerViewMediator } from './CareerViewMediator';

registerScreens([popup(CareerCmd, CareerViewMediator, () => new CareerView())]);
