import { ListCell } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import type layout from './CareerGroundViewItem.layout';

// biome-ignore lint/correctness/noUnusedVariables: it must be declared as the class is
export interface CareerGroundViewItem<Ground> extends Named<typeof layout> {}

/** A place where a career is followed, with what lives there. A closed one takes no taps. */
export abstract class CareerGroundViewItem<Ground> extends ListCell<Ground> {
  /** Raised with the place: the way there, and what is to be seen there. */
  protected abstract readonly events: { open: string; photo: string };

  constructor() {
    super();
    this.createView('CareerGroundViewItem');
    this.openBtn.on('click', this, () => Dispatcher.dispatch(this, this.events.open, this.dataSource));
    this.photoBtn.on('click', this, () => Dispatcher.dispatch(this, this.events.photo, this.dataSource));
  }

  protected setOpened(isOpened: boolean): void {
    this.lockBox.visible = !isOpened;
    this.openBtn.visible = this.photoBtn.visible = isOpened;
    this.mouseEnabled = isOpened;
  }
}
