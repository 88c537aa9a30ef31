import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { WarriorUpScreenMediator } from './WarriorUpScreenMediator';

/** Drives a popup over one of the event's screens. */
export abstract class WarriorUpPopupMediator<
  V extends Sprite & { layout(): void },
  K extends Command | undefined = undefined,
> extends WarriorUpScreenMediator<V, K> {
  override readonly isFullPopup = false;
  override closeWhenPopup = true;
  override closeWhenFullPopup = true;
}
