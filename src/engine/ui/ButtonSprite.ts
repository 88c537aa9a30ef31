import { Sprite } from '../display/Sprite';
import type { PointerEvt } from '../stage/PointerEvt';
import { stamp } from './stamp';

/** Anything drawn that can be tapped like a button. A subclass says in `onClick` what a tap does. */
export class ButtonSprite extends Sprite {
  constructor() {
    super();
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, (e: PointerEvt) => this.onClick(e));
  }

  onClick(_e: PointerEvt): void {}
}
