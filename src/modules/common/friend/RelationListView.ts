import { ToolTipList } from '@/component';
import type { Box, Label, List, Sprite } from '@/engine';
import { RelationData, RelationList } from '@/model/meta/social/RelationData';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopup } from '@/view';
import { RelationFriendViewItem } from './RelationFriendViewItem';

/** The rules that explain how long a list may be. */
const RULES: Record<number, number> = {
  [RelationList.FRIENDS]: 101,
  [RelationList.FOLLOWERS]: 104,
  [RelationList.BLACK]: 103,
};

/** One of the lists of other players, as a page or as a popup. */
export abstract class RelationListView extends AbstractPopup {
  declare relationList: List;
  declare nothingView: Box;
  declare countLabel: Label;

  /** The list that shows. */
  protected abstract readonly list: number;
  protected readonly itemRender: new () => RelationFriendViewItem = RelationFriendViewItem;
  private data: RelationData | null = null;
  private readonly tooltips: { destroy(): void }[] = [];

  /** The list whose length stands above. */
  protected get counted(): number {
    return this.list;
  }

  override createChildren(): void {
    super.createChildren();
    this.relationList.itemRender = this.itemRender;
    this.explain(this.countLabel, RULES[this.counted]);
    // One clock for all rows.
    DateUtil.onTimer(this, this.drawStates);
  }

  /** Follows the relations from now on; with null, no longer. */
  setData(data: RelationData | null): void {
    this.data?.offAllCaller(this);
    this.data = data;
    if (!data) return;
    data.on('FRIEND_LIST_UPDATE', this, this.onListUpdate);
    this.draw(data);
  }

  override destroy(destroyChildren?: boolean): void {
    for (const tooltip of this.tooltips.splice(0)) tooltip.destroy();
    super.destroy(destroyChildren);
  }

  protected explain(sprite: Sprite, ruleId: number): void {
    this.tooltips.push(ToolTipList.setRuleTooltip(sprite, ruleId));
  }

  /** Call the base first. */
  protected draw(data: RelationData): void {
    const players = RelationData.sortList(data.getList(this.list));
    this.relationList.array = players;
    this.nothingView.visible = !players.length;
    this.countLabel.text = `${data.getList(this.counted).length}/${data.getLimit(this.counted)}`;
  }

  private onListUpdate(list = this.list): void {
    if (list === this.list || list === this.counted) this.draw(this.data!);
  }

  private drawStates(): void {
    for (const row of this.relationList.cells) (row as RelationFriendViewItem).drawState();
  }
}
