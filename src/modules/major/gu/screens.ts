import { popup, registerScreens } from '@/view';
import { GuCmd } from '../commands';
import { GuView } from './GuView';
import { GuViewMediator } from './GuViewMediator';

registerScreens([popup(GuCmd, GuViewMediator, (context) => new GuView(context))]);
