import { Command } from '@/core/mvc';
import { RecordCell } from '../list/RecordCell';
import type { ButtonTabData } from './ButtonTabData';

/** A tab that has a look of its own. A tap raises "TAB_SELECTED" with the tab's data, as that of a `ButtonTab` does. */
export abstract class TabCell<T, Data> extends RecordCell<ButtonTabData<T>, Data, 'select'> {
  protected override readonly events = { select: 'TAB_SELECTED' };

  constructor() {
    super();
    this.on('click', this, this.onTap);
  }

  private onTap(): void {
    if (!this.dataSource?.isSelected()) Command.turnPage(this);
    this.raise('select');
  }
}
