import { type PointerEvt, stamp } from '@/engine';
import { LayoutView } from './LayoutView';

/** A cell in layers that can be tapped. */
export abstract class LayoutButtonBox extends LayoutView {
  constructor() {
    super();
    this.on('mousedown', null, () => stamp(this));
    this.on('click', this, (e: PointerEvt) => this.onClick(e));
  }

  onClick(_e: PointerEvt): void {}
}
