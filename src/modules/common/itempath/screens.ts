import { popup, registerScreens } from '@/view';
import { ItemPathCmd } from '../commands';
import { ItemPathView } from './ItemPathView';
import { ItemPathViewMediator } from './ItemPathViewMediator';

registerScreens([popup(ItemPathCmd, ItemPathViewMediator, (itemId) => new ItemPathView(itemId))]);
