/*
 * Shows a prize ring, the button that draws from it and a bar of payment steps. setLotteryData
 * builds it all from the data, and later changes come in through onUpdate. For a draw the mediator
 * calls setOpenResult; the ring spins, the prize is marked, and OPEN_BOX_END hands control back.
 * Two things keep an update from replacing the cells too early: a spinning ring, and `locked` on
 * the shared data, which holds a finished board until reset has faded it out.
 */
import { ButtonBox, CountDownView, LotteryRing, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { TipsView } from '@/core/ui';
import { Dispatcher, Ease, Image, Sprite, Tween } from '@/engine';
import type { RechargeLotteryAward, RechargeLotteryData } from '@/model/meta/activity/RechargeLotteryData';
import type { RingKind } from '@/model/meta/activity/rechargeLotteries';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { barWidth, filledWidth, nodeX } from './countBar';
import { RechargeLotteryCountRenderer } from './RechargeLotteryCountRenderer';
import { RechargeLotteryItemView } from './RechargeLotteryItemView';
import type layout from './RechargeLotteryView.layout';

const RING = 590;
const CENTER = 196;
const BAR_Y = 70;
const BAR_HEIGHT = 18;
/** What a node's texts take. */
const LABEL = 112;
const FADE_MS = 320;
const BANNER = { above: 100, stayMs: 1500 };

export interface RechargeLotteryView extends Named<typeof layout> {}

/** A ring of ten prizes, a button in its middle that draws one, and the payments that bring draws. */
export class RechargeLotteryView extends AbstractFullPopup {
  readonly drawBtn = new ButtonBox();
  private readonly ring = new LotteryRing({
    shape: 'circle',
    size: RING,
    pace: { laps: 6, fastest: 10, start: 12 },
    staysOnPrize: true,
  });
  private readonly countView = new Sprite();
  private readonly countDown = new CountDownView();
  private readonly bar = new Image(skinUrl('barFillSmall'));
  private data: RechargeLotteryData | null = null;
  /**
   * In the order of awardList, so one index means the same prize in the data, on the ring and in a
   * draw's result.
   */
  private itemViewList: RechargeLotteryItemView[] = [];

  constructor(readonly kind: RingKind) {
    super();
  }

  /** A draw is under way. */
  get move(): boolean {
    return this.ring.isSpinning;
  }

  override createChildren(): void {
    super.createChildren();
    const { ringBox, ring, drawBtn, timeBox, countDown, titleLabel, kind } = this;
    titleLabel.text = kind.title;
    timeBox.addChild(countDown);
    // Centred by hand: (660 - 590) / 2 leaves 35 on each side, and the button below gets (660 -
    // 196) / 2 = 232.
    ringBox.addChild(ring).pos((ringBox.width - RING) / 2, (ringBox.height - RING) / 2);
    drawBtn.name = 'drawBtn';
    drawBtn.pays = true;
    drawBtn.size(CENTER, CENTER);
    drawBtn.addChild(new Image('ui/rechargelottery/draw.png')).size(CENTER, CENTER);
    drawBtn
      .addChild(this.countView)
      .size(CENTER, 34)
      .pos(0, CENTER - 66);
    ringBox.addChild(drawBtn).pos((ringBox.width - CENTER) / 2, (ringBox.height - CENTER) / 2);
  }

  /** Its cells would hang in the air without the wheel. */
  protected override get needsPictures(): boolean {
    return true;
  }

  setLotteryData(data: RechargeLotteryData): void {
    this.data = data;
    follow(this, data, this.onUpdate);
    const { stopTime = 0 } = GameData.activityData.getActivity(this.kind.activityId) ?? {};
    this.countDown.setData(stopTime, '<#g>{0}<#n>後結束', null, null, skinUrl('veil'));
    // The steps are laid out only here. Later payments reach them through each step's own tier,
    // and onUpdate changes just the length of the fill.
    this.drawPanel();
    this.initAward();
    this.onUpdate();
  }

  prizeAt(index: number): RechargeLotteryAward | null {
    return this.itemViewList[index]?.lotteryItem ?? null;
  }

  /** Every grand prize of this board was drawn. */
  isGrandGone(): boolean {
    // A prize without a hornId does not count, so the board is finished while usual prizes remain.
    // A board with no cells passes as well.
    return this.itemViewList.every(({ lotteryItem }) => !lotteryItem?.hornId || lotteryItem.prized);
  }

  /** Sends the light to the prize that was drawn. */
  setOpenResult(targetPos: number): void {
    const cell = this.itemViewList[targetPos];
    // Both callbacks lead to markPrize, which acts only once for a prize, so their order does not
    // matter.
    this.ring.spin(
      targetPos,
      () => this.tweenEnd(cell),
      () => this.markPrize(cell),
    );
  }

  /** Both grand prizes are gone: the old board fades, and a new one takes its place. */
  reset(): void {
    const { data, itemViewList } = this;
    for (const cell of itemViewList) Tween.to(cell, { alpha: 0 }, FADE_MS, Ease.linear);
    this.timerOnce(FADE_MS, this, () => {
      // Until now the lock has kept isStale from swapping the cells during the fade, and the
      // mediator from starting a draw. It opens just before the new cells are built.
      if (data) data.locked = false;
      this.initAward();
      for (const cell of this.itemViewList) Tween.from(cell, { alpha: 0 }, FADE_MS, Ease.linear);
      TipsView.showScrollTextEffect(this.width / 2, this.height / 2 - BANNER.above, {
        bg: 'ui/rechargelottery/reset_bg.png',
        textStr: '<#y>輪盤已重置<#n>',
        fontSize: 40,
        offsetY: -64,
        stayDuration: BANNER.stayMs,
      });
    });
  }

  private initAward(): void {
    this.itemViewList = (this.data?.awardList ?? []).map((award) => {
      // A hornId above 0 is what makes a prize grand, here and in the mediator's announcement.
      const cell = new RechargeLotteryItemView(award.hornId > 0);
      cell.setAward(award);
      return cell;
    });
    this.ring.setCells(this.itemViewList);
  }

  /** The player sees the stamp fall before the awards cover the ring. */
  private markPrize(cell: RechargeLotteryItemView): void {
    // Guards against a second stamp for the same prize. Setting the flag on the award that shows
    // also brings it level with an update that already counts it as drawn, so isStale finds no
    // difference and the stamp is not cut short by a rebuild.
    if (!cell.lotteryItem || cell.lotteryItem.prized) return;
    cell.lotteryItem.prized = true;
    cell.checkMask(true);
  }

  private tweenEnd(cell: RechargeLotteryItemView | undefined): void {
    // An index outside the board has no cell to mark, but the event still goes out so that the
    // mediator can finish the draw.
    if (cell) this.markPrize(cell);
    Dispatcher.dispatch(this, 'OPEN_BOX_END');
  }

  /** One node for each sum, on a bar that scrolls. */
  private drawPanel(): void {
    const { countPanel, bar, data } = this;
    const tiers = data?.countList ?? [];
    // The fill is a field made once and used again, so it must survive. The list is copied first
    // because destroying a child alters it.
    for (const child of [...countPanel.children]) if (child !== bar) child.destroy();
    const ground = new Image(skinUrl('barBgSmall'));
    ground.sizeGrid = '0,9,0,9';
    countPanel
      .addChildAt(ground, 0)
      .size(barWidth(tiers.length), BAR_HEIGHT)
      .pos(0, BAR_Y - BAR_HEIGHT / 2);
    bar.sizeGrid = '0,7,0,7';
    // The fill lies 3 inside its groove: it is 18 - 6 = 12 high and starts at 70 - 9 + 3 = 64.
    countPanel.addChild(bar).pos(3, BAR_Y - BAR_HEIGHT / 2 + 3);
    for (const [i, tier] of tiers.entries()) {
      countPanel.addChild(new RechargeLotteryCountRenderer(tier, i === 0)).pos(nodeX(i), BAR_Y);
    }
    // Finds the first step not yet reached. If that is index 2, the bar scrolls to node 1 less 56,
    // half a label, so the last reached step shows whole at the left. With every step reached it
    // scrolls to the far end, and a negative place becomes 0.
    const next = tiers.findIndex(({ received }) => !received);
    countPanel.refresh();
    countPanel.scrollTo(next < 0 ? barWidth(tiers.length) : Math.max(0, nodeX(next - 1) - LABEL / 2));
  }

  /** A draw whose answer was lost changes the board without a show. */
  private isStale({ awardList, locked }: RechargeLotteryData): boolean {
    // During a spin, or while a finished board is held, a difference is expected and the cells
    // must stay.
    if (this.move || locked) return false;
    return awardList.some(({ templateId, prized }, i) => {
      const shown = this.prizeAt(i);
      // A missing cell differs too, since its templateId is undefined; that is how a board that
      // arrives late gets built.
      return shown?.templateId !== templateId || shown.prized !== prized;
    });
  }

  private onUpdate(): void {
    const { data, countView, moneyBox, hintBox, bar } = this;
    if (!data) return;
    if (this.isStale(data)) this.initAward();
    const { lotteryCount, rechargeMoney, countList } = data;
    const money = GameResource.fill('我已儲值：<#c>{0}NT$<#n>', rechargeMoney);
    writeIn(moneyBox, money, { size: 26, bold: true });
    writeIn(hintBox, '抽中全部2個大獎，即可重置輪盤！', { size: 22, align: 'center' });
    // The 6 is the margin of 3 at both ends. A filledWidth of 100 gives 94, and one of 10 gives
    // the least width, 12.
    bar.size(Math.max(12, filledWidth(countList, rechargeMoney) - 6), BAR_HEIGHT - 6);
    writeIn(countView, GameResource.fill('我的次數:<#g>{0}<#n>', lotteryCount), {
      on: 'picture',
      size: 21,
      bold: true,
      align: 'center',
    });
  }
}
