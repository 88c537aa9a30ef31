import { page, popup, registerScreens } from '@/view';
import { DirectBuyGiftEnterCmd } from '../../commands';
import { DirectBuyGiftEnterView } from './DirectBuyGiftEnterView';
import { DirectBuyGiftEnterViewMediator } from './DirectBuyGiftEnterViewMediator';
import { DirectBuyGiftView } from './DirectBuyGiftView';
import { DirectBuyGiftViewMediator } from './DirectBuyGiftViewMediator';

registerScreens([
  popup(DirectBuyGiftEnterCmd, DirectBuyGiftEnterViewMediator, (tab) => new DirectBuyGiftEnterView(tab)),
  page([500601, 500602, 500603], (_, { id }) => new DirectBuyGiftViewMediator(new DirectBuyGiftView(id))),
]);
