import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { AbstractPopupMediator } from './AbstractPopupMediator';
import { fullPopupFlags } from './screenFlags';

/** Drives a popup that covers the whole stage. */
export abstract class AbstractFullPopupMediator<
  V extends Sprite = Sprite,
  K extends Command | undefined = Command | undefined,
> extends AbstractPopupMediator<V, K> {
  override readonly isFullPopup: boolean = true;
}

Object.assign(AbstractFullPopupMediator.prototype, fullPopupFlags);
