/*
 * Registers the inn shop popup; the command's type tells the view which shop comes first.
 */
import { popup, registerScreens } from '@/view';
import { InnShopGroupCmd } from '../../commands';
import { InnShopGroupView } from './InnShopGroupView';
import { InnShopGroupViewMediator } from './InnShopGroupViewMediator';

registerScreens([popup(InnShopGroupCmd, InnShopGroupViewMediator, (type) => new InnShopGroupView(type))]);
