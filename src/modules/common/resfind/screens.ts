import { popup, registerScreens } from '@/view';
import { ResFindCmd } from '../commands';
import { ResFindView } from './ResFindView';
import { ResFindViewMediator } from './ResFindViewMediator';

registerScreens([popup(ResFindCmd, ResFindViewMediator, () => new ResFindView(true))]);
