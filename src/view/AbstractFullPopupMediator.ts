import type { Sprite } from '@/engine';
import { AbstractPopupMediator } from './AbstractPopupMediator';
import { fullPopupFlags } from './screenFlags';

/** Drives a popup that covers the whole stage. */
export abstract class AbstractFullPopupMediator<V extends Sprite = any> extends AbstractPopupMediator<V> {
  override readonly isFullPopup: boolean = true;
}

Object.assign(AbstractFullPopupMediator.prototype, fullPopupFlags);
