import { ButterFlyView, CountDownView, Sparkles, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { chance, Dispatcher, Ease, Sprite, Tween } from '@/engine';
import { FestivalLuckyAward } from '@/model/meta/festival/FestivalLuckyAward';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { AbstractFullPopup } from '@/view';
import type layout from './FestivalLuckyView.layout';
import { LuckyLantern } from './LuckyLantern';

const SLOT = { size: 88, gap: 16 };
/** From the top of the stage to the lanterns: on the lowest one and the tallest. */
const HANGS = [230, 400];
const STARS = { x: 60, y: 160, width: 600, height: 420, number: 17 };
/** The digits flicker so often, and every five of them slower. */
const REVEAL = { steps: 15, slower: 5, ms: 100 };
/** An answer that lacks the digit is not followed by the next request at once. */
const ASK_AGAIN_MS = 3000;

export interface FestivalLuckyView extends Named<typeof layout> {}

/**
 * Three digits that the player guesses, and three lanterns that show those of the day one after the other. Raises
 * "E_GET_LOTTERY" when another one is due, and "E_LOTTERY_END" when it shows.
 */
export class FestivalLuckyView extends AbstractFullPopup {
  private readonly lanterns = [0, 1, 2].map(() => new LuckyLantern());
  private readonly slots = new Sprite();
  /** The lantern whose digit flickers. */
  private showLotterySp: LuckyLantern | null = null;
  private lotteryTweenCount = 0;
  private askedAt = 0;

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_LUCKY);
    const time = this.timeBox.addChild(new CountDownView());
    if (activity?.isRunning()) time.setData(activity.stopTime, '剩餘時間：<#qg>{0}<#n>');
    for (const [i, lantern] of this.lanterns.entries())
      this.lanternBox.addChild(lantern).pos(100 + i * 220, i % 2 ? 30 : 0);
    this.numberList.addChild(this.slots);
    this.titleSp.addChild(Sparkles.lighten({ ...STARS, x: STARS.x - 360 }, { ...STARS, x: STARS.x - 360, seed: 1 }));
    this.titleSp.addChild(new ButterFlyView()).pos(-210, 100).setData(ButterFlyView.WINGS);
    this.timerLoop(1000, this, this.onTimer);
    this.draw();
    // By then somebody listens.
    this.callLater(this, this.onTimer);
  }

  override layout(): void {
    super.layout();
    const [low, high] = HANGS;
    this.lanternBox.y = low + (high - low) * ClientConfig.heightShare;
  }

  draw(): void {
    if (!this.showLotterySp) this.drawLantern();
    this.drawSelectNum();
    this.drawTip();
  }

  drawSelectNum(): void {
    const { graphics } = this.slots;
    const { luckySelectNums } = GameData.festivalData.luckyNumber;
    graphics.clear();
    for (const i of [0, 1, 2]) {
      const x = i * (SLOT.size + SLOT.gap);
      TextureUtil.drawSkin(graphics, 'plate', x, 4, SLOT.size, SLOT.size);
      graphics.fillText(String(luckySelectNums[i] ?? '-'), x + SLOT.size / 2, 4 + SLOT.size / 2, {
        font: 'title',
        size: 52,
        color: gold[100],
        align: 'center',
        valign: 'middle',
      });
    }
    this.drawTip();
  }

  /** Reveals the newest of the digits that were drawn. */
  lotteryNum(): void {
    const { luckyLotteryNums } = GameData.festivalData.luckyNumber;
    this.lotteryTweenCount = 0;
    this.showLotterySp = this.lanterns[luckyLotteryNums.length - 1] ?? null;
    this.drawLantern();
    if (this.showLotterySp) {
      // What was drawn shows only after the flicker.
      this.showLotterySp.digit.alpha = 0;
      this.hideLotteryNum();
    }
    this.onTimer();
  }

  private hideLotteryNum(): void {
    const { showLotterySp: lantern } = this;
    if (!lantern) return;
    Tween.clearAll(lantern.digit);
    Tween.to(lantern.digit, { alpha: 0 }, REVEAL.ms, Ease.linear, () => {
      this.lotteryTweenCount++;
      this.showLotteryNum();
    });
  }

  private showLotteryNum(): void {
    const { showLotterySp: lantern, lotteryTweenCount: count } = this;
    if (!lantern) return;
    const isLast = count > REVEAL.steps;
    if (isLast) this.drawLantern();
    else lantern.show(Math.floor(chance() * 10));
    Tween.to(lantern.digit, { alpha: 1 }, REVEAL.ms * Math.ceil(count / REVEAL.slower), Ease.linear, () => {
      if (isLast) this.lotteryNumEnd();
      else this.hideLotteryNum();
    });
  }

  private lotteryNumEnd(): void {
    this.showLotterySp = null;
    Dispatcher.dispatch(this, 'E_LOTTERY_END');
  }

  private drawLantern(): void {
    const { luckyLotteryNums } = GameData.festivalData.luckyNumber;
    for (const [i, lantern] of this.lanterns.entries()) lantern.show(luckyLotteryNums[i]);
  }

  private drawTip(): void {
    const isOpen = DateUtil.getDailyTime(DateUtil.now()) < FestivalLuckyAward.CHOOSE_END_TIME;
    showRedDot(this.inputBtn, isOpen && !DateUtil.isToday(GameData.festivalData.luckyNumber.luckySelectTime));
  }

  /** Counts down to what happens next, and sees whether another digit is due. */
  private onTimer(): void {
    const { CHOOSE_END_TIME, NUM_TIMES } = FestivalLuckyAward;
    const now = DateUtil.now();
    const time = DateUtil.getDailyTime(now);
    const drawn = NUM_TIMES.filter((due) => due <= time).length;
    const isOpen = time <= CHOOSE_END_TIME;
    const next = isOpen ? CHOOSE_END_TIME : (NUM_TIMES[drawn] ?? DAY);
    const text = isOpen
      ? '距離選號截止 <#o>{0}<#n>'
      : drawn < 3
        ? '選號已截止，下個號碼 <#o>{0}<#n>'
        : '距離下輪選號 <#o>{0}<#n>';
    writeIn(this.timeBg, GameResource.fill(text, DateUtil.formatTime(next - time, '{hh}:{mm}:{ss}')), {
      size: 22,
    });
    this.inputBtn.gray = !isOpen;
    this.drawTip();
    const lacks = GameData.festivalData.luckyNumber.luckyLotteryNums.length < drawn;
    if (!lacks || this.showLotterySp || now - this.askedAt < ASK_AGAIN_MS) return;
    this.askedAt = now;
    Dispatcher.dispatch(this, 'E_GET_LOTTERY');
  }
}
