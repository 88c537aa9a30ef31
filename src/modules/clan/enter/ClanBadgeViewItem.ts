import { ListCell } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type layout from './ClanBadgeViewItem.layout';

export interface ClanBadge {
  id: number;
  isSelected: boolean;
  isUsed: boolean;
}

export interface ClanBadgeViewItem extends Named<typeof layout> {}

/** A tap raises "CLAN_BADGE_VIEW_ITEM" with the badge's id. */
export class ClanBadgeViewItem extends ListCell<ClanBadge> {
  constructor() {
    super();
    this.createView('ClanBadgeViewItem');
    this.on('click', null, () => Dispatcher.dispatch(this, 'CLAN_BADGE_VIEW_ITEM', this.dataSource?.id));
  }

  protected draw({ id, isSelected, isUsed }: ClanBadge): void {
    this.badgeImg.skin = AssetsUtil.getClanBadgeUrl(id);
    this.pickedImg.visible = isSelected;
    this.usedMark.visible = isUsed;
  }
}
