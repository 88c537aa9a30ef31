import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { AbstractFullPopup } from '@/view';
import { DreamWakeTimeRender } from './DreamWakeTimeRender';
import type layout from './DreamWakeTimeView.layout';

export interface DreamWakeTimeView extends Named<typeof layout> {}

/** The moments that places remember. */
export class DreamWakeTimeView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    this.itemList.itemRender = DreamWakeTimeRender;
    new ListEntrance(this.itemList, 'rise');
  }
}
