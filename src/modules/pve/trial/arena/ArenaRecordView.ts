import type { Named } from '@/component/layout';
import type { ArenaRecord } from '@/model/meta/trial/ArenaData';
import { AbstractPopup } from '@/view';
import type layout from './ArenaRecordView.layout';
import { ArenaRecordViewItem } from './ArenaRecordViewItem';

export interface ArenaRecordView extends Named<typeof layout> {}

/** The player's last fights in the arena. */
export class ArenaRecordView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.recordList.itemRender = ArenaRecordViewItem;
  }

  setData(records: ArenaRecord[]): void {
    this.recordList.array = records;
    this.nothingView.visible = !records.length;
  }
}
