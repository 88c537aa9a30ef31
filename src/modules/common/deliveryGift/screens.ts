import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { DeliveryGiftCmd } from '../commands';
import { DeliveryGiftView } from './DeliveryGiftView';
import { DeliveryGiftViewMediator } from './DeliveryGiftViewMediator';

registerScreens([
  // The last pack may run out while the script loads.
  guarded(
    ({ context }, open) => (context || GameData.deliveryGiftData.getShowGiftList().length) && open(),
    popup(DeliveryGiftCmd, DeliveryGiftViewMediator, () => new DeliveryGiftView(true)),
  ),
]);
