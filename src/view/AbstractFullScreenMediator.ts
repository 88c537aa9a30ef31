import type { Command } from '@/core/mvc';
import { AssetsPool, type Sprite } from '@/engine';
import { AbstractPopupMediator } from './AbstractPopupMediator';
import { fullScreenFlags } from './screenFlags';

/** Drives a scene, a fight, a login screen or one of the screens behind the navigation bar. */
export abstract class AbstractFullScreenMediator<
  V extends Sprite = Sprite,
  K extends Command | undefined = Command | undefined,
> extends AbstractPopupMediator<V, K> {
  override onRemove(): void {
    super.onRemove();
    AssetsPool.afterScreen();
  }
}

Object.assign(AbstractFullScreenMediator.prototype, fullScreenFlags);
