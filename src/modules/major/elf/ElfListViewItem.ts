import { ElfItemView } from './ElfItemView';

/** A spirit in the list of a tab, with a red dot while it has the flag that this tab is about. */
export class ElfListViewItem extends ElfItemView {
  constructor(private readonly flag: number) {
    super();
  }

  override onItemUpdate(): void {
    this.hasRedPoint = !!this.elf?.hasFlag(this.flag);
    super.onItemUpdate();
  }
}
