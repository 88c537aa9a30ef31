/*
 * Ties the two shop commands to their popups; a command's context goes to the function that builds
 * the view, and the mediator class runs it.
 */
import { popup, registerScreens } from '@/view';
import { ShopCmd, ShopItemBuyCmd } from '../commands';
import { ShopItemBuyView } from './ShopItemBuyView';
import { ShopItemBuyViewMediator } from './ShopItemBuyViewMediator';
import { ShopView } from './ShopView';
import { ShopViewMediator } from './ShopViewMediator';

registerScreens([
  popup(ShopCmd, ShopViewMediator, (context) => new ShopView(context)),
  popup(ShopItemBuyCmd, ShopItemBuyViewMediator, (context) => new ShopItemBuyView(context)),
]);
