import { registerScreens, tip } from '@/view';
import { ReconnectCmd } from '../commands';
import { ReconnectView } from './ReconnectView';
import { ReconnectViewMediator } from './ReconnectViewMediator';

registerScreens([tip(ReconnectCmd, ReconnectViewMediator, () => new ReconnectView())]);
