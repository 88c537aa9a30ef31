import {
  AwardBoxBar,
  ButterFlyView,
  ConsumeView,
  CountDownView,
  CurrencyView,
  LotteryRing,
  Sparkles,
  showRedDot,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Dispatcher, type Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { type GoldenHouseAward, GoldenHouseData, type PoolWin } from '@/model/meta/activity/GoldenHouseData';
import type { Feature } from '@/model/meta/feature/Feature';
import type { DrawsAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { type AwardStop, stopsOf } from '../shared/stops';
import { GoldenHouseRecords } from './GoldenHouseRecords';
import { GoldenHouseTooltip } from './GoldenHouseTooltip';
import type layout from './GoldenHouseView.layout';
import { GoldenHouseViewItem } from './GoldenHouseViewItem';
import { GoldenHouseViewNum } from './GoldenHouseViewNum';

const RING = 664;
const TEN = 10;
/** The first cell of the ring stands in the upper right corner. */
const QUARTER = 1;
/** More lines are seen while no banner stands above them. */
const RECORDS = { constant: 7114, belowBanner: 4, alone: 6 };
const LIGHTS = { x: 20, y: 10, width: 680, height: 480 };

export interface GoldenHouseView extends Named<typeof layout> {}

/**
 * A ring of awards around a pool of jade. Raises "E_LOTTERY_RESULT_END" when the light has reached a draw's award,
 * "E_GOLDEN_HOUSE_STAGE_CLICK" with a stage, and "E_GOLDEN_HOUSE_SELECT" when another big award is wished for.
 */
export class GoldenHouseView extends AbstractFullPopup {
  private readonly ring = new LotteryRing({ shape: 'square', size: RING, quarter: QUARTER });
  private readonly pool = new GoldenHouseViewNum();
  private readonly stageBar = new AwardBoxBar<AwardStop<DrawsAward>>({
    length: 644,
    shows: 'scrolling',
    badge: '已轉',
  });
  private records: GoldenHouseRecords | null = null;
  private itemViewList: GoldenHouseViewItem[] = [];
  private goldenHouseData: GoldenHouseData | null = null;

  /** The light is on its way. */
  get move(): boolean {
    return this.ring.isSpinning;
  }

  override createChildren(): void {
    super.createChildren();
    const { ringBox, ring, numList, pool, proPanel, stageBar, ticketBox, timeBox } = this;
    const ticket = GameData.itemData.getDefaultItem(GoldenHouseData.TICKET);
    const edge = (ringBox.width - RING) / 2;
    this.addChildAt(Sparkles.lighten({ ...LIGHTS, number: 16 }, { ...LIGHTS, number: 14, seed: 1 }), 1);
    this.signBox.addChild(new ButterFlyView()).pos(262, 20).setData(ButterFlyView.WINGS, 0.7);
    ringBox.addChild(ring).pos(edge, edge);
    numList.addChild(pool);
    proPanel.addChild(stageBar);
    ticketBox.addChild(new CurrencyView()).itemId = GoldenHouseData.TICKET;
    this.initTime(timeBox.addChild(new CountDownView()));
    this.showCost(this.oneCostBox, 1);
    this.showCost(this.tenCostBox, TEN);
    new TooltipProxy(this.tipBtn, true, GoldenHouseTooltip);
    stageBar.on('E_CLICK', this, ({ record }: AwardStop<DrawsAward>) =>
      Dispatcher.dispatch(this, 'E_GOLDEN_HOUSE_STAGE_CLICK', record),
    );
    ticket.onUpdate(this, this.drawBtnTip);
    this.drawBtnTip();
  }

  setData(data: GoldenHouseData): void {
    this.goldenHouseData?.off('EVENT_BOX_NUM_UPDATE', this, this.refreshBoxNum);
    this.goldenHouseData = data;
    data.on('EVENT_BOX_NUM_UPDATE', this, this.refreshBoxNum);
    follow(this, data, this.updateStageBar);
    this.pool.set(data.boxNum);
    this.initRecordList();
    this.drawAward();
    this.updateStageBar();
  }

  /** The packs' dot is on the button that leads to them. */
  setFeature(feature: Feature): void {
    const draw = () => showRedDot(this.shopBtn, feature.displayTipNum > 0, 74, 10);
    feature.onUpdate(this, draw);
    draw();
  }

  /** Sends the light to the award. */
  setLotteryResult(award: GoldenHouseAward | null): void {
    const index = this.itemViewList.findIndex((cell) => cell.award.id === award?.id);
    this.ring.spin(Math.max(0, index), () => Dispatcher.dispatch(this, 'E_LOTTERY_RESULT_END'));
  }

  refreshBoxNum(): void {
    if (this.goldenHouseData) this.pool.rollTo(this.goldenHouseData.boxNum);
  }

  addRecords(records: readonly PoolWin[]): void {
    if (this.hornBg.visible === this.hasWinner) this.records?.add(records);
    else this.initRecordList();
  }

  refreshBigAwardIcon(): void {
    this.itemViewList.find(({ isBig }) => isBig)?.refreshView();
  }

  private updateStageBar(): void {
    const { lotteryCount = 0, progressList = [] } = this.goldenHouseData ?? {};
    this.stageBar.setData(lotteryCount, stopsOf(progressList, '{0}次'));
  }

  private drawAward(): void {
    this.itemViewList = (this.goldenHouseData?.awardList ?? []).map((award) => new GoldenHouseViewItem(award));
    this.ring.setCells(this.itemViewList);
  }

  /** Somebody has emptied the pool in this run. */
  private get hasWinner(): boolean {
    const { bigAwardProfileName, bigAwardNum = 0 } = this.goldenHouseData ?? {};
    return !!bigAwardProfileName && bigAwardNum > 0;
  }

  private initRecordList(): void {
    const { recordBox, hornBg, hasWinner } = this;
    const count = hasWinner ? RECORDS.belowBanner : RECORDS.alone;
    const kept = ConstantTemplate.getIntValue(RECORDS.constant);
    this.records?.destroy();
    this.records = recordBox.addChild(new GoldenHouseRecords({ width: recordBox.width, count, kept }));
    this.records.y = hasWinner ? hornBg.height + 8 : 0;
    this.records.on('E_LINE', this, this.drawHornBg);
    hornBg.visible = hasWinner;
    this.drawHornBg();
    this.records.add(this.goldenHouseData?.recordList ?? []);
  }

  private drawHornBg(): void {
    const { bigAwardProfileName: name = '', bigAwardNum = 0 } = this.goldenHouseData ?? {};
    const text = GameResource.fill('<#o>{0}抽到{1}靈玉<#n>', TextUtil.escape(name), bigAwardNum);
    writeIn(this.hornView, '<#y>&lt;100%靈玉得主&gt;<#n>', { on: 'dark', size: 22, align: 'center', bold: true });
    writeIn(this.winnerBox, text, { on: 'dark', size: 22, align: 'center' });
  }

  private drawBtnTip(): void {
    const tickets = GameData.itemData.getItemNum(GoldenHouseData.TICKET);
    showRedDot(this.oneBtn, tickets >= 1);
    showRedDot(this.tenBtn, tickets >= TEN);
  }

  private initTime(countDown: CountDownView): void {
    const { stopTime = 0 } = GameData.areaActivityData.getAreaActivity(AreaActivityId.GOLDEN_HOUSE) ?? {};
    countDown.setData(stopTime, '<#g>{0}<#n>後結束', null, null, skinUrl('veil'));
  }

  private showCost(box: Sprite, tickets: number): void {
    const cost = box.addChild(new ConsumeView(TextUtil.colorDarkMap));
    cost.setData([ConsumeItem.createBy(GoldenHouseData.TICKET, tickets)]);
    cost.centerX = cost.centerY = 0;
  }
}
