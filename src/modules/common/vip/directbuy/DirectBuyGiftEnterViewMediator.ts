import { AbstractFullTabPopupMediator } from '@/component';
import type { DirectBuyGiftEnterCmd } from '../../commands';
import type { DirectBuyGiftEnterView } from './DirectBuyGiftEnterView';

export class DirectBuyGiftEnterViewMediator extends AbstractFullTabPopupMediator<
  DirectBuyGiftEnterView,
  DirectBuyGiftEnterCmd
> {}
