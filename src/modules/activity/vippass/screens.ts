import { PlainMediator, popup, registerScreens } from '@/view';
import { VipPassCmd } from '../commands';
import { VipPassView } from './VipPassView';

registerScreens([popup(VipPassCmd, PlainMediator, () => new VipPassView(true))]);
