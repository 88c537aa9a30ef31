import { popup, registerScreens } from '@/view';
import { CareerShopCmd } from '../../commands';
import { CareerShopView } from './CareerShopView';
import { CareerShopViewMediator } from './CareerShopViewMediator';

registerScreens([popup(CareerShopCmd, CareerShopViewMediator, (context) => new CareerShopView(context))]);
