import { popup, registerScreens } from '@/view';
import { NameCmd } from '../commands';
import { NameView } from './NameView';
import { NameViewMediator } from './NameViewMediator';

registerScreens([popup(NameCmd, NameViewMediator, () => new NameView(true))]);
