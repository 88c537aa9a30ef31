import { PopupTitle } from './PopupTitle';

/** A title that is placed over a popup by the popup's measures. */
export class PopupTitleView extends PopupTitle {
  /** `x`: of the left end, unless the title stands in the middle. `width` and `height`: of the popup. */
  setPos(url: string, x: number, _width: number, _height: number): void {
    if (!this.middle) this.x = x;
    this.setUrl(url);
  }
}
