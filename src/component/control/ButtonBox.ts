import { Box, type PointerEvt, stamp } from '@/engine';

/** A box with anything in it that can be tapped like a button. */
export class ButtonBox extends Box {
  constructor() {
    super();
    this.on('mousedown', null, () => stamp(this));
    this.on('click', this, (e: PointerEvt) => this.onClick(e));
  }

  onClick(_e: PointerEvt): void {}
}
