/*
 * Holds the tabs of the relation screen and marks those with something to collect. The pages are
 * not made here: the mediator selects a tab in tabData and fills infoView. The data serves the
 * dots alone, which are redrawn when it is set and on FRIEND_POINT_UPDATE.
 */
import { ButtonTab, ButtonTabData, ButtonTabDataList } from '@/component';
import type { Named } from '@/component/layout';
import { type RelationData, RelationList } from '@/model/meta/social/RelationData';
import { AbstractFullPopup } from '@/view';
import type layout from './RelationFriendView.layout';

const TAB_WIDTH = 176;

export interface RelationFriendView extends Named<typeof layout> {}

/** The frame around friends, followers and the black list. */
export class RelationFriendView extends AbstractFullPopup {
  /**
   * Each tab carries its list number, which is both the key to its page in the mediator and the
   * argument of getTipNum.
   */
  readonly tabData = new ButtonTabDataList<number>([
    new ButtonTabData('我的好友', RelationList.FRIENDS),
    new ButtonTabData('陌生人', RelationList.FOLLOWERS),
    new ButtonTabData('黑名單', RelationList.BLACK),
  ]);
  private data: RelationData | null = null;

  /**
   * The number of the list to open with. The mediator selects it at the end of its registration.
   */
  constructor(readonly firstTab: number) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    // Widths are set before the list gets its array, so the tabs are laid out with them.
    for (const tab of this.tabData.itemList) tab.width = TAB_WIDTH;
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabData.itemList;
  }

  setData(data: RelationData | null): void {
    // Old listeners go first, so setting data twice doesn't draw twice, and null ends the updates.
    this.data?.offAllCaller(this);
    this.data = data;
    data?.on('FRIEND_POINT_UPDATE', this, this.drawDots);
    if (data) this.drawDots();
  }

  /**
   * Needs data. The flag is removed as well as added, so a dot goes away when its count falls to
   * 0.
   */
  private drawDots(): void {
    for (const tab of this.tabData.itemList) {
      if (this.data!.getTipNum(tab.data) > 0) tab.addFlag(ButtonTabData.FLAG_TIP);
      else tab.removeFlag(ButtonTabData.FLAG_TIP);
    }
  }
}
