import { popup, registerScreens } from '@/view';
import { SharpPlusCmd } from '../commands';
import { SharpPlusView } from './SharpPlusView';
import { SharpPlusViewMediator } from './SharpPlusViewMediator';

registerScreens([popup(SharpPlusCmd, SharpPlusViewMediator, () => new SharpPlusView())]);
