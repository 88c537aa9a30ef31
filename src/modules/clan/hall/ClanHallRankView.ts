import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanHallRankView.layout';
import { ClanHallRankViewItem } from './ClanHallRankViewItem';

export interface ClanHallRankView extends Named<typeof layout> {}

/** All clans by their places, and the player's own below them. */
export class ClanHallRankView extends AbstractFullPopup {
  private readonly own = new ClanHallRankViewItem();

  override createChildren(): void {
    super.createChildren();
    this.listView.itemRender = ClanHallRankViewItem;
    this.ownBox.addChild(this.own).width = this.ownBox.width;
    GameData.clanData.on('CLAN_LIST_UPDATE', this, this.draw);
    this.draw();
    // They have only been asked for.
    this.nothingView.visible = false;
  }

  private draw(): void {
    const { clanData, profile } = GameData;
    this.listView.array = clanData.clanList;
    this.nothingView.visible = !clanData.clanList.length;
    this.own.dataSource = clanData.getClanById(profile.clanId);
    this.own.visible = !!this.own.dataSource;
  }
}
