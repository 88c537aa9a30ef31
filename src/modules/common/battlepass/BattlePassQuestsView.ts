import { ButtonTab, ButtonTabData, ButtonTabDataList, ListEntrance, sortQuests } from '@/component';
import type { Named } from '@/component/layout';
import { BattlePassQuestsTemplate } from '@/conf/achieve/battlePass';
import { View } from '@/engine';
import type { BattlePassData } from '@/model/meta/achieve/BattlePassData';
import type layout from './BattlePassQuestsView.layout';
import { BattlePassQuestsViewItem } from './BattlePassQuestsViewItem';

const { GROUP_DAY, GROUP_WEEK, GROUP_SEASON } = BattlePassQuestsTemplate;

export interface BattlePassQuestsView extends Named<typeof layout> {}

/** The quests that raise the pass, by how often they begin anew. */
export class BattlePassQuestsView extends View {
  readonly tabItemList = new ButtonTabDataList([
    new ButtonTabData<number>('每日', GROUP_DAY),
    new ButtonTabData<number>('每週', GROUP_WEEK),
    new ButtonTabData<number>('本期', GROUP_SEASON),
  ]);
  selectGroup: number = GROUP_DAY;
  private pass: BattlePassData | null = null;
  private entrance!: ListEntrance;

  override createChildren(): void {
    super.createChildren();
    this.createView('BattlePassQuestsView');
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabItemList.itemList;
    this.questsList.itemRender = BattlePassQuestsViewItem;
    this.entrance = new ListEntrance(this.questsList, 'rise');
  }

  /** Opens on the first group with something to hand in. */
  setData(pass: BattlePassData): void {
    this.pass = pass;
    this.onSelectGroup(this.tabItemList.itemList.find(({ data }) => this.isDue(data))?.data ?? GROUP_DAY);
  }

  onSelectGroup(group: number): void {
    this.selectGroup = group;
    this.tabItemList.selectByData(group);
    this.refresh();
    this.questsList.scrollTo(0);
    this.entrance.replay();
  }

  refresh(): void {
    const quests = sortQuests(this.pass?.getQuestsList(this.selectGroup) ?? []);
    this.questsList.array = quests;
    this.nothingView.visible = !quests.length;
    for (const tab of this.tabItemList.itemList) tab.setTipNum(+this.isDue(tab.data));
  }

  private isDue(group: number): boolean {
    return !!this.pass?.getQuestsList(group).some((quests) => quests.isCompassable());
  }
}
