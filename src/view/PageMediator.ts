import { AbstractPopupMediator } from './AbstractPopupMediator';

/** A page that only shows, and takes no taps of its own. */
export class PageMediator extends AbstractPopupMediator {}
