import { popup, registerScreens } from '@/view';
import { FestivalShopCmd, FestivalShopItemBuyCmd } from '../../commands';
import { FestivalShopItemBuyView } from './FestivalShopItemBuyView';
import { FestivalShopItemBuyViewMediator } from './FestivalShopItemBuyViewMediator';
import { FestivalShopView } from './FestivalShopView';
import { FestivalShopViewMediator } from './FestivalShopViewMediator';

registerScreens([
  popup(FestivalShopCmd, FestivalShopViewMediator, () => new FestivalShopView()),
  popup(FestivalShopItemBuyCmd, FestivalShopItemBuyViewMediator, (context) => new FestivalShopItemBuyView(context)),
]);
