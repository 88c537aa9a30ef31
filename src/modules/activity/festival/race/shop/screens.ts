import { popup, registerScreens } from '@/view';
import { PetRaceShopBuyCmd, PetRaceShopCmd } from '../../../commands';
import { PetRaceShopBuyView } from './PetRaceShopBuyView';
import { PetRaceShopBuyViewMediator } from './PetRaceShopBuyViewMediator';
import { PetRaceShopView } from './PetRaceShopView';
import { PetRaceShopViewMediator } from './PetRaceShopViewMediator';

registerScreens([
  popup(PetRaceShopCmd, PetRaceShopViewMediator, () => new PetRaceShopView()),
  popup(PetRaceShopBuyCmd, PetRaceShopBuyViewMediator, (context) => new PetRaceShopBuyView(context)),
]);
