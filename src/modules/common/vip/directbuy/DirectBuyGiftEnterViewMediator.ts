import { AbstractFullTabPopupMediator } from '@/view';
import type { DirectBuyGiftEnterCmd } from '../../commands';
import type { DirectBuyGiftEnterView } from './DirectBuyGiftEnterView';

export class DirectBuyGiftEnterViewMediator extends AbstractFullTabPopupMediator<
  DirectBuyGiftEnterView,
  DirectBuyGiftEnterCmd
> {}
