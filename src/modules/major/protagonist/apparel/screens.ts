import { popup, registerScreens } from '@/view';
import { ApparelChangeLightCmd, ApparelCmd, ApparelLightCmd } from '../../commands';
import { ApparelChangeLightView } from './ApparelChangeLightView';
import { ApparelChangeLightViewMediator } from './ApparelChangeLightViewMediator';
import { ApparelLightView } from './ApparelLightView';
import { ApparelLightViewMediator } from './ApparelLightViewMediator';
import { ApparelView } from './ApparelView';
import { ApparelViewMediator } from './ApparelViewMediator';

registerScreens([
  popup(ApparelCmd, ApparelViewMediator, (apparel) => new ApparelView(apparel)),
  popup(ApparelLightCmd, ApparelLightViewMediator, (apparel) => new ApparelLightView(apparel)),
  popup(ApparelChangeLightCmd, ApparelChangeLightViewMediator, (apparel) => new ApparelChangeLightView(apparel)),
]);
