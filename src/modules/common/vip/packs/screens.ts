import { page, registerScreens } from '@/view';
import { DailyDealGiftView } from './deals/DailyDealGiftView';
import { DailyDealGiftViewMediator } from './deals/DailyDealGiftViewMediator';
import { NewHandGiftView } from './newhand/NewHandGiftView';
import { NewHandGiftViewMediator } from './newhand/NewHandGiftViewMediator';
import { SupplyGiftView } from './supply/SupplyGiftView';
import { SupplyGiftViewMediator } from './supply/SupplyGiftViewMediator';

registerScreens([
  page(910105, () => new DailyDealGiftViewMediator(new DailyDealGiftView())),
  page(910106, () => new NewHandGiftViewMediator(new NewHandGiftView())),
  page(910107, () => new SupplyGiftViewMediator(new SupplyGiftView())),
]);
