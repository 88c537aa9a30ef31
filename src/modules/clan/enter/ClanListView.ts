import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanListView.layout';
import { ClanListViewItem } from './ClanListViewItem';

export interface ClanListView extends Named<typeof layout> {}

/** The server's clans, for a player who has none. */
export class ClanListView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    this.listView.itemRender = ClanListViewItem;
    new ListEntrance(this.listView, 'slide');
    this.checkBox.on('change', this, this.draw);
    GameData.clanData.on('CLAN_LIST_UPDATE', this, this.draw);
    this.draw();
  }

  private draw(): void {
    const wantsRoom = this.checkBox.selected;
    const clans = GameData.clanData.clanList.filter((clan) => !wantsRoom || clan.members < clan.memberLimit);
    this.listView.array = clans;
    this.nothingView.visible = !clans.length;
  }
}
