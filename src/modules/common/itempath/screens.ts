import { ItemPathView } from '@/component/path/ItemPathView';
import { popup, registerScreens } from '@/view';
import { ItemPathCmd } from '../commands';
import { ItemPathViewMediator } from './ItemPathViewMediator';

registerScreens([popup(ItemPathCmd, ItemPathViewMediator, (itemId) => new ItemPathView(itemId))]);
