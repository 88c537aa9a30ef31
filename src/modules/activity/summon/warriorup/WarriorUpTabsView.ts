import {
  ActivityHead,
  type ActivityLook,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  type TimeLeft,
} from '@/component';
import type { Named } from '@/component/layout';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { HeadHero } from './HeadHero';
import { heroOf } from './targets';
import type layout from './WarriorUpTabsView.layout';

export interface WarriorUpTab extends ActivityLook {
  data: number;
  label: string;
}

export interface WarriorUpTabsView extends Named<typeof layout> {}

/** A screen of the event with text tabs. Each has a picture and a name of its own above its page. */
export abstract class WarriorUpTabsView extends AbstractFullPopup {
  readonly tabDataList: ButtonTabDataList;
  tab = 0;
  private readonly hero = new HeadHero();
  private head: ActivityHead | null = null;

  constructor(
    readonly upType: WarriorUpType,
    private readonly tabs: readonly WarriorUpTab[],
    readonly openIndex = 0,
  ) {
    super();
    this.tabDataList = new ButtonTabDataList(tabs.map(({ data, label }) => new ButtonTabData(label, data)));
  }

  get firstTab(): number {
    return (this.tabs[this.openIndex] ?? this.tabs[0]).data;
  }

  override createChildren(): void {
    super.createChildren();
    this.headBox.addChild(this.hero);
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabDataList.itemList;
    follow(this, this.upType, this.checkRed);
    this.checkRed();
  }

  select(tab: number): void {
    this.tab = tab;
    this.tabDataList.selectByData(tab);
    this.head?.destroy();
    const index = this.tabs.findIndex(({ data }) => data === tab);
    const infos = this.upType.getTypeInfoList();
    this.head = this.headBox.addChildAt(new ActivityHead(this.tabs[index]), 0);
    this.hero.show(heroOf(infos[index % infos.length]));
    this.showTime();
  }

  checkRed(): void {
    for (const tab of this.tabDataList.itemList) tab.setTipNum(this.countOf(Number(tab.data)) > 0 ? 1 : 0);
  }

  /** What can be taken on a tab. */
  protected abstract countOf(tab: number): number;

  /** How long what the tab shows lasts: as long as the event. */
  protected timeOf(_tab: number): TimeLeft & { stop: number } {
    return { stop: this.upType.getActivity()?.stopTime ?? 0 };
  }

  protected showTime(): void {
    const { stop, ...time } = this.timeOf(this.tab);
    this.head?.setTime(stop, time);
  }
}
