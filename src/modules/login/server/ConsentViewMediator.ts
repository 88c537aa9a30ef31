import { type AbstractPopup, AbstractPopupMediator } from '@/view';

/** What the player has to know or to accept before he plays: such papers stack over each other and over the servers. */
export class ConsentViewMediator<V extends AbstractPopup> extends AbstractPopupMediator<V> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;
}
