import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AbstractFullPopup } from '@/view';
import type layout from './InnInfoGuestView.layout';
import { InnInfoGuestViewItem } from './InnInfoGuestViewItem';

const ENTERING = 9;

export interface InnInfoGuestView extends Named<typeof layout> {}

/** Everybody who may come to the inn. */
export class InnInfoGuestView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    const { listView } = this;
    listView.itemRender = InnInfoGuestViewItem;
    new ListEntrance(listView, 'wave', { limit: ENTERING });
    listView.array = [...GameConfig.getSheetList('guest', 'id')];
  }
}
