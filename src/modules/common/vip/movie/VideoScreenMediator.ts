import type { Command } from '@/core/mvc';
import { type AbstractPopup, AbstractPopupMediator } from '@/view';

/** Stays until its time is over, whatever else opens. */
export abstract class VideoScreenMediator<
  V extends AbstractPopup,
  K extends Command<unknown>,
> extends AbstractPopupMediator<V, K> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override closeWhenClean = false;
  override closeOtherPopup = false;
  override closeWhenScene = false;
  override closeWhenDramaCreate = false;
  override closeWhenNavigateSelect = false;
}
