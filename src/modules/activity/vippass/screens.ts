import { popup, registerScreens } from '@/view';
import { VipPassCmd } from '../commands';
import { VipPassView } from './VipPassView';
import { VipPassViewMediator } from './VipPassViewMediator';

registerScreens([popup(VipPassCmd, VipPassViewMediator, () => new VipPassView(true))]);
