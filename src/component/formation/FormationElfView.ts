import { Dispatcher } from '@/engine';
import { FightElfView } from '../fight/FightElfView';

const HOLD_MS = 320;

/** A spirit's place on a formation. A tap raises "ONCLICK_ELF" with its number, a long press tells about the spirit. */
export class FormationElfView extends FightElfView {
  constructor() {
    super(50, 44);
    this.tooltipDelay = HOLD_MS;
  }

  override draw(): void {
    super.draw();
    // A closed place says why it is closed.
    this.mouseEnabled = true;
  }

  override onClick(): void {
    if (this.dataSource) Dispatcher.dispatch(this, 'ONCLICK_ELF', this.dataSource.pos);
  }
}
