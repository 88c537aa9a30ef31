import type { Sprite } from '@/engine';
import { AbstractPopupMediator } from './AbstractPopupMediator';
import { fullScreenFlags } from './screenFlags';

/** Drives a scene, a fight, a login screen or one of the screens behind the navigation bar. */
export abstract class AbstractFullScreenMediator<V extends Sprite = any> extends AbstractPopupMediator<V> {}

Object.assign(AbstractFullScreenMediator.prototype, fullScreenFlags);
