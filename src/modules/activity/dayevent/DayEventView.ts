import {
  ActivityHead,
  type ActivityLook,
  AwardBoxBar,
  type BoxStop,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  SheetHeight,
  Sparkles,
  sortQuests,
} from '@/component';
import type { Named } from '@/component/layout';
import { gold } from '@/component/layout/tokens';
import type { DayEvent } from '@/model/meta/activity/DayEvent';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import { DayQuestRow, giftCardOf } from './cells';
import { BADGE, DayBadge } from './DayBadge';
import type layout from './FiveDaysView.layout';

/** The tab of the packs. Those of quests have the ids of their templates. */
const GIFTS = 2;
/** Where the middles of the badges stand, by turns, and how far down the first and the last one are. */
const ACROSS = [97, 52];
const DOWN = [48, 512];
const LIGHTS = { width: 360, height: 220, number: 14, seed: 7 };

export interface DayStop extends BoxStop {
  /** Of the award. */
  id: number;
}

export interface DayEventView extends Named<typeof layout> {}

/** An event with days: each has quests and packs, and the points of all quests fill one bar. */
export abstract class DayEventView extends AbstractFullPopup {
  currDayTab = 0;
  currQuestsTab = 0;
  protected readonly head: ActivityHead;
  private readonly bar = new AwardBoxBar<DayStop>({ length: 644, shows: 'scrolling', badge: '積分' });
  private readonly badges: DayBadge[] = [];
  private tabs = new ButtonTabDataList<number>([]);

  constructor(
    readonly days: DayEvent,
    look: ActivityLook,
  ) {
    super();
    this.head = new ActivityHead(look);
  }

  override createChildren(): void {
    super.createChildren();
    const { days, questsList, giftList } = this;
    this.headBox.addChild(this.head).scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -260);
    this.barBox.addChild(this.bar);
    this.tabList.itemRender = ButtonTab;
    questsList.itemRender = DayQuestRow;
    giftList.itemRender = giftCardOf(days);
    this.addChild(new SheetHeight(questsList, giftList));
    this.drawDaysPanel();
    follow(this, days, this.refresh);
    follow(this, GameData.itemData.getDefaultItem(days.rules.points), this.drawProgress);
    this.onSelectDayTab();
  }

  /** Without a day, today; after the last day that one. */
  onSelectDayTab(day = 0): void {
    const { days } = this;
    const chosen = day > 0 ? day : Math.max(1, Math.min(days.today, days.rules.days));
    if (chosen === this.currDayTab) return;
    this.currDayTab = chosen;
    const tabs = days.getTabs(chosen).map(({ id, name }) => new ButtonTabData(name, id));
    this.tabs = new ButtonTabDataList([...tabs, new ButtonTabData('特惠禮包', GIFTS)]);
    this.tabList.array = this.tabs.itemList;
    this.onSelectQuestsTab(this.tabs.itemList[0].data);
  }

  onSelectQuestsTab(tab: number): void {
    this.currQuestsTab = tab;
    this.tabs.selectByData(tab);
    this.questsList.scrollTo(0);
    this.refresh();
  }

  refresh(): void {
    const { days, currDayTab: chosen } = this;
    for (const badge of this.badges) badge.show(days.today, badge.day === chosen, days.hasTip(badge.day));
    for (const tab of this.tabs.itemList) {
      tab.setTipNum(Number(tab.data === GIFTS ? days.hasGift(chosen) : days.hasReached(tab.data)));
    }
    this.drawQuestsList();
    this.drawProgress();
  }

  /** What can be had comes first, and what is done last. */
  private drawQuestsList(): void {
    const { days, questsList, giftList, currQuestsTab: tab } = this;
    questsList.visible = tab !== GIFTS;
    giftList.visible = tab === GIFTS;
    if (tab === GIFTS) {
      const gifts = days.getGifts().filter(({ day }) => day === this.currDayTab);
      giftList.array = gifts.sort((a, b) => Number(days.isBought(a)) - Number(days.isBought(b)));
    } else questsList.array = sortQuests(days.rules.getQuests(tab));
  }

  private drawProgress(): void {
    const { days } = this;
    const stops = days.getAwards().map((award): DayStop => {
      const state = days.isTaken(award) ? 'taken' : days.isAwardDue(award) ? 'due' : 'closed';
      return { id: award.id, need: award.needNum, award: award.awardItem, state };
    });
    this.bar.setData(days.getPoints(), stops);
  }

  /** The days go down to and fro along a thread. */
  private drawDaysPanel(): void {
    const { daysBox } = this;
    const { days: count } = this.days.rules;
    const step = (DOWN[1] - DOWN[0]) / (count - 1);
    const placeOf = (i: number) => [ACROSS[i % 2], DOWN[0] + i * step];
    for (let i = 0; i < count; i++) {
      const [x, y] = placeOf(i);
      if (i) daysBox.graphics.drawLine(...(placeOf(i - 1) as [number, number]), x, y, gold[700], 4);
      this.badges.push(daysBox.addChild(new DayBadge(i + 1)));
      this.badges[i].pos(x - BADGE / 2, y - BADGE / 2);
    }
  }
}
