import { ButtonTab, ButtonTabData, ButtonTabDataList, bringDueFirst, ListEntrance, SheetHeight } from '@/component';
import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type layout from './BattlePassQuestsView.layout';
import { BattlePassQuestsViewItem } from './BattlePassQuestsViewItem';
import type { BountyPass } from './BountyPass';

export interface BattlePassQuestsView extends Named<typeof layout> {}

/** The quests that raise a pass, by how often they begin anew. */
export class BattlePassQuestsView extends View {
  readonly tabItemList: ButtonTabDataList<number>;
  selectGroup = 0;
  private entrance!: ListEntrance;

  constructor(readonly pass: BountyPass) {
    super();
    this.tabItemList = new ButtonTabDataList(pass.questGroups.map(([name, group]) => new ButtonTabData(name, group)));
  }

  /** Opens on the first group with something to hand in. */
  override createChildren(): void {
    super.createChildren();
    this.createView('BattlePassQuestsView');
    const groups = this.tabItemList.itemList;
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = groups;
    if (!groups.length) this.questsBox.top = 0;
    this.questsList.itemRender = BattlePassQuestsViewItem;
    this.entrance = new ListEntrance(this.questsList, 'rise');
    this.addChild(new SheetHeight(this.questsList));
    this.onSelectGroup((groups.find(({ data }) => this.isDue(data)) ?? groups[0])?.data ?? 0);
  }

  onSelectGroup(group: number): void {
    this.selectGroup = group;
    this.tabItemList.selectByData(group);
    this.refresh();
    this.questsList.scrollTo(0);
    this.entrance.replay();
  }

  refresh(): void {
    const quests = bringDueFirst(this.pass.getQuests(this.selectGroup));
    this.questsList.array = quests;
    this.nothingView.visible = !quests.length;
    for (const tab of this.tabItemList.itemList) tab.setTipNum(+this.isDue(tab.data));
  }

  private isDue(group: number): boolean {
    return this.pass.getQuests(group).some((quests) => quests.isCompassable());
  }
}
