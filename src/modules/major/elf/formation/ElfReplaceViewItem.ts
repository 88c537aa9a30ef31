import { Dispatcher } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import { ElfRow } from './ElfRow';

/** A spirit that could take the position. Its button raises "REPLACE" with it. */
export class ElfReplaceViewItem extends ElfRow {
  constructor() {
    super(584);
    this.actBtn.on('click', this, () => Dispatcher.dispatch(this, 'REPLACE', this.dataSource));
  }

  override get dataSource(): Item | null {
    return super.dataSource;
  }

  override set dataSource(elf: Item | null) {
    super.dataSource = elf;
    this.show(elf, { label: '上陣' });
  }
}
