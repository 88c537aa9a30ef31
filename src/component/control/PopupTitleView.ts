import { PopupTitle } from './PopupTitle';

/** A title that is placed over a popup by the popup's measures. */
export class PopupTitleView extends PopupTitle {}
