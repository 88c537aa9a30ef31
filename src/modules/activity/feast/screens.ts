import { popup, registerScreens } from '@/view';
import { FeastCmd } from '../commands';
import { FeastView } from './FeastView';
import { FeastViewMediator } from './FeastViewMediator';

registerScreens([popup(FeastCmd, FeastViewMediator, () => new FeastView(true))]);
