import { AbstractPopupMediator } from './AbstractPopupMediator';

/** Drives what only shows: a page without taps of its own, or a popup with nothing but its way out. */
export class PlainMediator extends AbstractPopupMediator {}
