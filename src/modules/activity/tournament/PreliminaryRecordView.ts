import { fitToRows } from '@/component';
import type { Named } from '@/component/layout';
import type { Ctor } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { AbstractPopup } from '@/view';
import type layout from './PreliminaryRecordView.layout';

const FULL_HEIGHT = 900;

export interface PreliminaryRecordView extends Named<typeof layout> {}

/** The player's fights in the preliminaries of a tournament. */
export abstract class PreliminaryRecordView extends AbstractPopup {
  protected abstract readonly row: Ctor<Sprite>;
  protected abstract readonly records: readonly unknown[];

  override createChildren(): void {
    super.createChildren();
    this.recordList.itemRender = this.row;
    this.draw();
  }

  draw(): void {
    this.recordList.array = [...this.records];
    fitToRows(this, this.recordList, FULL_HEIGHT);
    this.nothingView.visible = !this.records.length;
  }
}
