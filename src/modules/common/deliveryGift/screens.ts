import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { DeliveryGiftCmd } from '../commands';
import { DeliveryGiftView } from './DeliveryGiftView';
import { DeliveryGiftViewMediator } from './DeliveryGiftViewMediator';

registerScreens([
  // The pack, or the last of all, may run out before the screen is here, or before its turn has come.
  guarded(
    ({ context: gift }, open) => (gift?.isShown() ?? GameData.deliveryGiftData.getShowGiftList().length > 0) && open(),
    popup(DeliveryGiftCmd, DeliveryGiftViewMediator, () => new DeliveryGiftView(true)),
  ),
]);
