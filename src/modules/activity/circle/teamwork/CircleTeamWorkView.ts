/*
 * Shows the daily awards of the team work activity under two tabs, one for each means of payment.
 * The mediator calls setData, which opens a tab through selectType; that sets the currency in the
 * head and ends in draw. `currType` is the shared state: it filters the awards and decides
 * `currencyId`, which the mediator reads for the add button.
 */
import {
  ActivityHead,
  ButtonTab,
  ButtonTabData,
  ButtonTabDataList,
  ListEntrance,
  SheetHeight,
  Sparkles,
  showRedDot,
} from '@/component';
import type { Named } from '@/component/layout';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { JADE } from '@/conf/goods';
import type { CircleActivityData } from '@/model/meta/circle/CircleActivityData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './CircleTeamWorkView.layout';
import { CircleTeamWorkViewItem } from './CircleTeamWorkViewItem';

const RULE = 8701;
const CHARM = 36400001;
const TYPES = { 1: '同心符', 2: '靈玉' };
const LIGHTS = { width: 360, height: 230, number: 14, seed: AreaActivityId.CIRCLE_TEAM_WORK };

export interface CircleTeamWorkView extends Named<typeof layout> {}

/** An award a day for everybody: the more are sold, the less it costs. Raises "E_CIRCLE_TEAM_WORK_BUY" with the award. */
export class CircleTeamWorkView extends AbstractFullPopup {
  /** What is paid with; 0 before any is chosen. */
  currType = 0;
  /**
   * Object keys are strings, so the type is made a number again; draw compares it with an award's
   * type by ===.
   */
  private readonly tabs = new ButtonTabDataList(
    Object.entries(TYPES).map(([type, name]) => new ButtonTabData(name, Number(type))),
  );
  private head!: ActivityHead;
  private entrance!: ListEntrance;
  private data: CircleActivityData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.head = this.headBox.addChild(
      new ActivityHead({
        picture: 'ui/bg/circle/team_work.jpg',
        title: '同心協力',
        mark: '時',
        rule: RULE,
        currency: CHARM,
      }),
    );
    const activity = GameData.areaActivityData.getAreaActivity(AreaActivityId.CIRCLE_TEAM_WORK);
    this.head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.head.scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -280);
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabs.itemList;
    this.listView.itemRender = CircleTeamWorkViewItem;
    this.entrance = new ListEntrance(this.listView, 'rise');
    this.addChild(new SheetHeight(this.listView));
  }

  /** More of what the open tab is paid with. */
  get addBtn() {
    return this.head.currencyView.addBtn;
  }

  /**
   * Type 0, before a tab is open, also gives JADE, so callers test currType first.
   */
  get currencyId(): number {
    return this.currType === 1 ? CHARM : JADE;
  }

  /**
   * Opens tab 1 the first time and keeps the chosen tab when data is set again. follow gets draw
   * rather than selectType, so a redraw by that way neither scrolls the list nor replays the
   * entrance.
   */
  setData(data: CircleActivityData | null): void {
    this.data = data;
    follow(this, data, this.draw);
    if (data) this.selectType(this.currType || 1);
  }

  /**
   * currType must be set first, as both currencyId and draw read it.
   */
  selectType(type: number): void {
    this.currType = type;
    this.tabs.selectByData(type);
    this.head.currencyView.itemId = this.currencyId;
    this.entrance.replay();
    this.listView.scrollTo(0);
    this.draw();
  }

  /** Today's award stands first, then what is still to come. */
  private draw(): void {
    const today = GameData.areaActivityData.getAreaActivity(AreaActivityId.CIRCLE_TEAM_WORK)?.getPassDay() ?? 0;
    // The 100 puts past days behind the coming ones, provided that fewer than 100 days lie ahead.
    // On day 3, days 3, 4, 5, 1, 2 get 0, 1, 2, 101, 102.
    const order = ({ day }: { day: number }) => (day >= today ? day - today : 100 + day);
    // Object.values and filter make new arrays, so the sort below leaves the map as it is.
    const awards = Object.values(this.data?.circleTeamWorkAwardMap ?? {}).filter(({ type }) => type === this.currType);
    this.listView.array = awards.sort((a, b) => order(a) - order(b));
    this.nothingView.visible = !awards.length;
    showRedDot(this.shopBtn, !!this.data?.isTeamWorkGiftDue);
  }
}
