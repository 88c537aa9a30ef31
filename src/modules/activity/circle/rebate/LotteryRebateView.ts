/*
 * Shows how many draws were made in this period and the rebates they give back.
 * LotteryRebateViewMediator hands the record to setData, which keeps it, sets the time in the head
 * and draws; follow is given the same draw for later changes. Each row is a LotteryRebateViewItem,
 * which works out its own state.
 */
import { ActivityHead, ListEntrance, SheetHeight, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ListProxy } from '@/component/list/ListProxy';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { LotteryRebate } from '@/model/meta/circle/LotteryRebate';
import type { LotteryRebates } from '@/model/meta/circle/LotteryRebates';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './LotteryRebateView.layout';
import { LotteryRebateViewItem } from './LotteryRebateViewItem';

const RULE = 8001;
const LIGHTS = { width: 360, height: 240, number: 16, seed: ActivityId.LOTTERY_REBATE };

/** What can be received, what is not reached, and what was received. */
const sortRebates = (a: LotteryRebate, b: LotteryRebate) =>
  +b.available - +a.available || +a.received - +b.received || a.templateId - b.templateId;

export interface LotteryRebateView extends Named<typeof layout> {}

/** Draws of any pool give something back. Raises "E_RECEIVE" with a rebate, and "E_PATH". */
export class LotteryRebateView extends AbstractFullPopup {
  private head!: ActivityHead;
  private record: LotteryRebates | null = null;

  override createChildren(): void {
    super.createChildren();
    this.head = this.headBox.addChild(
      new ActivityHead({ picture: 'ui/bg/circle/rebate.jpg', title: '召喚返利', mark: '時', rule: RULE }),
    );
    this.head.scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -300);
    this.listView.itemRender = LotteryRebateViewItem;
    new ListProxy(this.listView);
    new ListEntrance(this.listView, 'slide');
    this.addChild(new SheetHeight(this.listView));
  }

  /**
   * Needs createChildren to have run, since the head is made there. Null still goes to follow, but
   * the method then returns before drawing, so what is on the screen stays.
   */
  setData(record: LotteryRebates | null): void {
    this.record = record;
    follow(this, record, this.draw);
    if (!record) return;
    const activity = GameData.activityData.getActivity(ActivityId.LOTTERY_REBATE);
    // An activity that is absent or not running gives the time 0.
    this.head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.draw();
  }

  private draw(): void {
    const { lotteryRebateNum = 0, lotteryRebateAwardList = [] } = this.record ?? {};
    const sum = GameResource.fill('本期已召喚<#o>{0}<#n>次', lotteryRebateNum);
    writeIn(this.sumBox, sum, { font: 'title', size: 28 });
    // Sorts a copy, because sort works in place and the list belongs to the record. If 1 is
    // received, 2 is still out of reach and 3 is available, the rows stand 3, 2, 1.
    this.listView.array = [...lotteryRebateAwardList].sort(sortRebates);
  }
}
