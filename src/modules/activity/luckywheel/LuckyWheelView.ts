import { ConsumeView, CountDownView, CurrencyView, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { LuckyWheelTemplate } from '@/conf/activity/wheels';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TipsView } from '@/core/ui';
import { chance, Dispatcher, Ease, Image, Point, Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { LuckyWheelData } from '@/model/meta/activity/LuckyWheelData';
import type { LuckyWheelItem } from '@/model/meta/activity/LuckyWheelItem';
import type { WheelKind } from '@/model/meta/activity/luckyWheels';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import type { WheelTurn } from '@/model/service/activity/draw/WheelService';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { letNightFall } from '../shared/nightFall';
import { LuckyWheelCellView, WheelPie } from './LuckyWheelCellView';
import { LuckyWheelItemView } from './LuckyWheelItemView';
import { LuckyWheelNormalView } from './LuckyWheelNormalView';
import type layout from './LuckyWheelView.layout';

const MIDDLE = 330;
const ROUND = 360;
/** Where the wheel's angles begin; the pointer's picture points upwards. */
const FOOT = 90;
const FIVE = 5;

/** The wheel turns against the clock and stops first; the pointer goes on a little longer. */
const WHEEL = { rounds: 4, ms: 3000 };
const POINTER = { rounds: 5, ms: 3600 };
/** From the burst of light to what the round has brought, in ticks. */
const FINAL_REST = 15;

/** What the sector under the pointer shows. */
export const LIT = 'ui/bg/normal_wheel_bg.png';
/** The clips over the final prize. */
export const BURSTS = { chosen: 'equip_succ', won: 'strengthen_succ' };

export interface LuckyWheelView extends Named<typeof layout> {}

/** A wheel of luck: a sector for each award that this round can still bring, and a pointer. */
export class LuckyWheelView extends AbstractFullPopup {
  /** A turn, the closing of sectors or the show of the final prize is under way. */
  isTurn = false;
  /** The turn that plays. */
  context: WheelTurn | null = null;
  finalItem: LuckyWheelItemView | null = null;

  private readonly cellLayer = new Sprite();
  private readonly awardLayer = new Sprite();
  private readonly pointer = new Sprite();
  private readonly light = new WheelPie(LIT);
  private readonly countDown = new CountDownView();
  private readonly keyView = new CurrencyView();
  private itemViewList: (LuckyWheelCellView | LuckyWheelNormalView)[] = [];
  private lit: LuckyWheelItem | null = null;

  constructor(
    readonly wheel: WheelKind,
    readonly wheelData: LuckyWheelData,
  ) {
    super();
  }

  /** The box of the final prize. */
  get finalAwardView() {
    return this.finalItem?.itemView ?? null;
  }

  override createChildren(): void {
    super.createChildren();
    const { wheel, wheelBox, cellLayer, awardLayer, pointer, keyView } = this;
    this.titleLabel.text = wheel.title;
    wheelBox.addChildren(new Image('ui/bg/lucky_wheel.png'), cellLayer, awardLayer, pointer);
    for (const layer of [cellLayer, awardLayer, pointer]) layer.pos(MIDDLE, MIDDLE);
    cellLayer.addChild(this.light);
    const hand = pointer.addChild(new Image('ui/luckywheel/pointer.png'));
    hand.pivot(60, 136);
    this.timeBox.addChild(this.countDown);
    this.keyBox.addChild(keyView).itemId = wheel.key;
    GameData.itemData.getDefaultItem(wheel.key).onUpdate(this, this.onKeyUpdate);
    this.showCost(this.onceCostBox, 1);
    this.showCost(this.fiveCostBox, FIVE);
    this.onKeyUpdate();
  }

  /** Its awards would hang in the air without the wheel. */
  protected override get needsPictures(): boolean {
    return true;
  }

  setData(data: LuckyWheelData): void {
    follow(this, data, this.onUpdate);
    data.offFlagChange(this, this.drawTip);
    data.onFlagChange(this, this.drawTip);
    const { stopTime = 0 } = GameData.activityData.getActivity(this.wheel.activityId) ?? {};
    this.countDown.setData(stopTime, '<#g>{0}<#n>後結束', null, null, skinUrl('veil'));
    this.refresh();
    this.onUpdate();
    this.drawTip();
  }

  /** Builds the wheel anew from what this round can still bring. */
  refresh(): void {
    this.wheelData.sortWheelItemList();
    for (const view of this.itemViewList) if (!view.destroyed) view.destroy();
    this.itemViewList = [];
    this.finalItem = null;
    this.resetLightArea();
    for (const layer of [this.cellLayer, this.awardLayer, this.pointer]) {
      Tween.clearAll(layer);
      layer.rotation = 0;
    }
    for (const item of this.wheelData.luckyWheelItemList) if (item.hasNum > 0) this.createItemCell(item);
    this.refreshFinalAward();
  }

  refreshFinalAward(): void {
    this.finalItem?.setFinalAward(this.wheelData.getFinalAward());
  }

  setLightArea(center: number, area: number): void {
    this.light.setPieArea(center, area);
  }

  resetLightArea(): void {
    this.lit = null;
    this.setLightArea(0, 0);
  }

  /** Turns the wheel until the pointer stands somewhere in the sector of the turn's award. */
  turnAni(): void {
    const { cellLayer, awardLayer, pointer, context } = this;
    const target = context && this.wheelData.luckyWheelItemMap[context.endTemplate];
    if (!target) {
      this.onTurnStop();
      return;
    }
    const end = chance() * ROUND;
    const ms = SpeedUtil.transformTime(WHEEL.ms);
    for (const layer of [cellLayer, awardLayer]) {
      layer.rotation = WHEEL.rounds * ROUND;
      Tween.to(layer, { rotation: end }, ms, Ease.sineOut);
    }
    const inSector = target.centerAngle + (chance() - 0.5) * target.areaAngle;
    pointer.rotation = 0;
    const hand = Tween.to(
      pointer,
      { rotation: inSector + end + FOOT + POINTER.rounds * ROUND },
      SpeedUtil.transformTime(POINTER.ms),
      Ease.sineOut,
      () => this.onTurnStop(),
    );
    hand.update = () => this.onTurn();
    for (const view of this.itemViewList) if (view instanceof LuckyWheelNormalView) view.setChildRotation(end);
  }

  /** Night falls, the final prize shakes and bursts into light. */
  showFinalAwardEffect(): void {
    this.isTurn = true;
    this.finalItem?.shakeItem();
    letNightFall(this, () => {
      const { x, y } = this.getFinalPlace();
      TipsView.showEffect(BURSTS.won, this, x, y);
      this.frameOnce(FINAL_REST, this, this.onShowFinalAward);
    });
  }

  private onShowFinalAward(): void {
    Dispatcher.dispatch(this, 'FINAL_EFFECT_FINISH');
  }

  /** The middle of the final prize's box. */
  getFinalPlace(): Point {
    const { finalAwardView } = this;
    if (!finalAwardView) return new Point(this.width / 2, this.height / 2);
    const middle = new Point(finalAwardView.width / 2, finalAwardView.height / 2);
    return this.globalToLocal(finalAwardView.localToGlobal(middle));
  }

  private createItemCell(item: LuckyWheelItem): void {
    const { type } = item.getTemplate();
    if (type === LuckyWheelTemplate.NORMAL) {
      this.itemViewList.push(this.cellLayer.addChild(new LuckyWheelNormalView(item)));
      return;
    }
    const award = this.awardLayer.addChild(new LuckyWheelItemView(item));
    this.itemViewList.push(this.cellLayer.addChildAt(new LuckyWheelCellView(item), 0), award);
    if (type !== LuckyWheelTemplate.FINAL) return;
    this.finalItem = award;
    award.letChoose();
  }

  /** The sector under the pointer is lit. */
  private onTurn(): void {
    let angle = (this.pointer.rotation - FOOT - this.cellLayer.rotation) % ROUND;
    if (angle < FOOT) angle += ROUND;
    const { luckyWheelItemList } = this.wheelData;
    const found = luckyWheelItemList.find(
      ({ centerAngle, areaAngle }) => areaAngle > 0 && Math.abs(angle - centerAngle) <= areaAngle / 2,
    );
    if (!found || found === this.lit) return;
    this.lit = found;
    this.setLightArea(found.centerAngle, found.areaAngle);
  }

  private onTurnStop(): void {
    Dispatcher.dispatch(this, 'TURN_FINISH');
  }

  private onUpdate(): void {
    const text = GameResource.fill('本輪已轉動<#g>{0}<#n>次，每輪各類獎勵都有數量限制', this.wheelData.turnCount);
    writeIn(this.countBox, text, { on: 'dark', size: 22, align: 'center' });
  }

  private onKeyUpdate(): void {
    const keys = GameData.itemData.getItemNum(this.wheel.key);
    showRedDot(this.btnOnce, keys >= 1);
    showRedDot(this.btnFiveTimes, keys >= FIVE);
  }

  private drawTip(): void {
    const { wheelData, giftBtn, acquireBtn } = this;
    showRedDot(giftBtn, wheelData.hasFlag(LuckyWheelData.FLAG_GIFT), 84, 12);
    showRedDot(acquireBtn, wheelData.hasFlag(LuckyWheelData.FLAG_QUESTS), 84, 12);
  }

  private showCost(box: Sprite, keys: number): void {
    const cost = box.addChild(new ConsumeView(TextUtil.colorDarkMap));
    cost.setData([ConsumeItem.createBy(this.wheel.key, keys)]);
    cost.centerX = 0;
  }
}
