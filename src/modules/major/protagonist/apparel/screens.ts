import { popup, registerScreens } from '@/view';
import { ApparelCmd } from '../../commands';
import { ApparelView } from './ApparelView';
import { ApparelViewMediator } from './ApparelViewMediator';

registerScreens([popup(ApparelCmd, ApparelViewMediator, (apparel) => new ApparelView(apparel))]);
