import { popup, registerScreens } from '@/view';
import { SevenDayLoginCmd } from '../commands';
import { SevenDayLoginView } from './SevenDayLoginView';
import { SevenDayLoginViewMediator } from './SevenDayLoginViewMediator';

registerScreens([popup(SevenDayLoginCmd, SevenDayLoginViewMediator, () => new SevenDayLoginView())]);
