import { popup, registerScreens } from '@/view';
import { MineCmd } from '../commands';
import { MineView } from './MineView';
import { MineViewMediator } from './MineViewMediator';

registerScreens([popup(MineCmd, MineViewMediator, () => new MineView())]);
