import { registerScreens, scene } from '@/view';
import { ServerInfoCmd } from '../commands';
import { ServerInfoView } from './ServerInfoView';
import { ServerInfoViewMediator } from './ServerInfoViewMediator';

registerScreens([scene(ServerInfoCmd, ServerInfoViewMediator, () => new ServerInfoView())]);
