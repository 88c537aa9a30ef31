/*
 * Shows either a list of orders and free places or the panel of the accepted order, with the score
 * bar and opening hours above. setInnTakeoutList is the entry for changed orders: it fetches the
 * accepted one, restarts its timer and redraws. Two timers tick once a second, one for the opening
 * hours and one for the order under way; the second stops itself when the quest is finished or
 * overdue. The view leaves the orders themselves alone, and raises E_REFRESH_LIST and E_OVERTIME
 * for others to act on.
 */
import { AwardBoxBar, AwardStrip, type BoxStop, BubbleView, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher, Ease, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { InnTakeout } from '@/model/meta/inn/InnTakeout';
import { OVERTIME } from '@/model/service/common/inn/InnTakeoutService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { HOUR, SECOND } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import type { InnTakeoutItem } from './InnTakeoutItem';
import type layout from './InnTakeoutView.layout';
import { InnTakeoutViewItem } from './InnTakeoutViewItem';

/**
 * The id of a constant, not a time: onQuestsTimer looks its value up.
 */
const QUICK = 2806;
const MOST = 5;

/** From the launch on: until new orders stop coming, and until the inn closes. */
const [ORDERS_END, CLOSING] = [12 * HOUR, 14 * HOUR];
/**
 * Counted back from stopTime: with a stop at 24:00 the inn closes at 22:00.
 */
const CLOSED_BEFORE_STOP = 2 * HOUR;
/**
 * Counted on from stopTime to the next opening: a stop at 24:00 gives 8:00.
 */
const NIGHT = 8 * HOUR;

/** What a tall stage has to spare is for the street. */
const TALLER_HEAD = 240;

const BUBBLE = { everySeconds: 60, growMs: 320, ms: 10_000, width: 190, size: 20 };

export interface StageStop extends BoxStop {
  id: number;
}

const clockText = (ms: number) => DateUtil.formatTime(ms, '{hh}:{mm}:{ss}');

export interface InnTakeoutView extends Named<typeof layout> {}

/** The takeouts: orders to choose from, or the one under way. */
export class InnTakeoutView extends AbstractFullPopup {
  private readonly bar = new AwardBoxBar<StageStop>({ length: 680, badge: '外送積分' });
  private readonly awards = new AwardStrip(88);
  private readonly extras = new AwardStrip(88);
  private readonly bubble = new BubbleView(BUBBLE.width, BUBBLE.size);
  private order: InnTakeout | null = null;
  /** How much of it the street has now. */
  private headroom = 0;
  /** Seconds until the customer says something. */
  private bubbleTimer = 0;

  override createChildren(): void {
    super.createChildren();
    const { barBox, orderList, awardBox, extraBox, bubbleBox } = this;
    barBox.addChild(this.bar);
    awardBox.addChild(this.awards).width = awardBox.width;
    extraBox.addChild(this.extras).width = extraBox.width;
    bubbleBox.addChild(this.bubble);
    orderList.itemRender = InnTakeoutViewItem;
    GameData.activityData.getActivity(ActivityId.INN_TAKEOUT)?.onUpdate(this, this.draw);
    this.timerLoop(SECOND, this, this.onCloseTimer);
    // Called once by hand, or the hours would stay unset for the first second.
    this.onCloseTimer();
    this.setInnTakeoutList();
  }

  override layout(): void {
    super.layout();
    const headroom = Math.round(TALLER_HEAD * ClientConfig.heightShare);
    // Only the difference is added, so repeated layouts don't push the parts ever further down: a
    // share of 0.5 gives 120, and a later share of 1 adds another 120.
    const more = headroom - this.headroom;
    this.headroom = headroom;
    this.bg.top += more;
    for (const part of [this.headImg, this.hoursBg, this.hoursLabel, this.barBox, this.orderBox]) part.y += more;
  }

  /** The orders have changed, and perhaps the one under way. */
  setInnTakeoutList(): void {
    this.order = GameData.innData.getAcceptedQuestsInnTakeout();
    // Cleared first, so no old loop runs on once the accepted order has gone.
    this.clearTimer(this, this.onQuestsTimer);
    if (this.order) this.timerLoop(SECOND, this, this.onQuestsTimer);
    // Comes after the start of the loop, because it may find the order finished and stop the loop
    // again.
    this.onQuestsTimer();
    this.draw();
  }

  scoreUpdate(): void {
    const { innData, activityData } = GameData;
    const isRunning = !!activityData.getActivity(ActivityId.INN_TAKEOUT)?.isRunning();
    const score = innData.getInnTakeoutScore();
    const stateOf = (id: number, need: number) => {
      // A received stage shows as taken only while the activity runs; one reached but not yet
      // received is due either way.
      if (innData.innTakeoutStageReceived.includes(id)) return isRunning ? 'taken' : 'closed';
      return score >= need ? 'due' : 'closed';
    };
    const stages = GameConfig.getSheetList('innTakeoutStageAward', 'score');
    this.bar.setData(
      score,
      stages.map(({ id, score: need, awardList: [award] }) => ({ id, need, award, state: stateOf(id, need) })),
    );
  }

  getInnTakeoutItemList(): InnTakeoutItem[] {
    const orders = GameData.innData.innTakeoutList.map((takeout) => ({ takeout, showTime: false }));
    // With three orders there are two free places, and only the first of them shows the time. More
    // than five orders would give a negative length, which Array.from treats as 0.
    const free = Array.from({ length: MOST - orders.length }, (_, i) => ({ takeout: null, showTime: !i }));
    return [...orders, ...free];
  }

  draw(): void {
    const { order, orderPanel, orderList } = this;
    orderPanel.visible = !!order;
    orderList.visible = !order;
    this.scoreUpdate();
    if (order) this.drawOrder(order);
    else orderList.array = this.getInnTakeoutItemList();
  }

  private drawOrder(order: InnTakeout): void {
    const { name, desc, items } = order.getQuestsTemplate();
    this.customerImg.skin = AssetsUtil.getBigHeadUrl(order.getFaceTemplate().assets);
    this.nameLabel.text = name;
    this.descLabel.text = desc;
    this.awards.setAwards(items);
    this.extras.setAwards(order.getTemplate().extraAwards);
    showRedDot(this.goBtn, true);
  }

  private onCloseTimer(): void {
    const { activityData, profile, innData } = GameData;
    const activity = activityData.getActivity(ActivityId.INN_TAKEOUT);
    // Holds while a place is free and the counter is above 0; the list is then asked for again
    // each second.
    const isShort = innData.innTakeoutList.length < MOST && profile.getCd(CounterId.TAKEOUT_ORDERS).getValue() > 0;
    if (activity?.isRunning() && isShort) Dispatcher.dispatch(this, 'E_REFRESH_LIST');
    const [text, left] = hoursAt(DateUtil.now(), activity?.launchTime ?? 0, activity?.stopTime ?? 0);
    this.hoursLabel.text = GameResource.fill(text, clockText(left));
    this.hoursBg.width = this.hoursLabel.textWidth + 20;
  }

  private onQuestsTimer(): void {
    const quests = this.order?.getQuests();
    const stop = () => this.clearTimer(this, this.onQuestsTimer);
    writeIn(this.timeBox, '');
    if (!quests || quests.isFinished()) {
      stop();
      return;
    }
    const age = DateUtil.now() - quests.acceptTime;
    const [quick, overtime] = [QUICK, OVERTIME].map((id) => ConstantTemplate.getNumberValue(id));
    if (age >= overtime) {
      stop();
      Dispatcher.dispatch(this, 'E_OVERTIME', true);
    } else {
      // If quick were 10 minutes and overtime 30, an age of 12 would show 18 minutes left.
      const [text, end] =
        age < quick ? ['極速倒計時：{0}', quick] : ['即將超時：{0}<#r>（超時將自動放棄）<#n>', overtime];
      writeIn(this.timeBox, GameResource.fill(text, clockText(end - age)), { size: 24, align: 'center' });
    }
    // Starts at 0, so the first tick of a running order speaks at once; the next try comes 60
    // ticks later.
    if (--this.bubbleTimer <= 0) this.showDialogue();
  }

  private showDialogue(): void {
    const { bubble } = this;
    const text = this.order?.randomDialogue();
    // Set before the check for text, so a customer with nothing to say also waits a full round.
    this.bubbleTimer = BUBBLE.everySeconds;
    if (!text) return;
    bubble.draw(text, 'left');
    bubble.scale(0, 0);
    Tween.to(bubble, { scaleX: 1, scaleY: 1 }, BUBBLE.growMs, Ease.backOut);
    this.timerOnce(BUBBLE.ms, this, this.hideDialogue);
  }

  private hideDialogue(): void {
    this.bubble.clear();
  }
}

/** What the inn does next, and in how many ms. */
export function hoursAt(now: number, launchTime: number, stopTime: number): [text: string, left: number] {
  const age = now - launchTime;
  if (age <= 0) return ['{0}後開始營業', -age];
  if (age <= ORDERS_END) return ['{0}後結束刷新訂單', ORDERS_END - age];
  // One second past 20:00, with a stop at 24:00: 3:59:59 less 2 hours leaves 1:59:59.
  if (age <= CLOSING) return ['{0}後打烊', stopTime - now - CLOSED_BEFORE_STOP];
  return ['{0}後開始營業', stopTime - now + NIGHT];
}
