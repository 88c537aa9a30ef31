import { EffectView, ItemContext, ItemViewWithTex, PieRing, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { InnFeature, YAOHE_ITEM } from '@/conf/inn/InnConstants';
import { yaoheTimes } from '@/conf/inn/yaoheTimes';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Ease, type Rect, type Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Inn } from '@/model/meta/inn/Inn';
import type { Cd } from '@/model/meta/profile/Cd';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { HOUR, MINUTE } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './InnYaoHeView.layout';
import { yaoheTimeText } from './yaoheTimeText';

export const GUIDE_SHOUT = 12903;

const COUNT_UP_MS = 600;
const BESIDE_AUTO = -136;
/** The crier stands within the ring. */
const CRIER = { x: 280, y: 282 };

export interface InnYaoHeView extends Named<typeof layout> {}

/** Hawking: how long it still lasts, and what the next shout costs. */
export class InnYaoHeView extends AbstractPopup implements GuideClient {
  private readonly yaoheBar = new PieRing({
    skin: 'ui/inn/yaohe_bar.png',
    ground: 'ui/inn/yaohe_groove.png',
    size: 336,
  });
  private readonly consumeView = new ItemViewWithTex(
    new ItemContext({ colorMap: TextUtil.colorBrightMap, showNeed: true, width: 260, height: 40, fontSize: 24 }),
  );
  private cd: Cd | null = null;
  /** The end of hawking as it shows. After a shout it lags behind the inn's, until it has been counted up. */
  private yaoheFinishTime = 0;
  private afterCount: (() => void) | null = null;
  /** What was written last, so that a tick in which nothing changes writes nothing. */
  private written = '';

  override createChildren(): void {
    super.createChildren();
    this.yaoheProgress.addChild(this.yaoheBar);
    this.yaoheActiveBg.addChild(EffectView.create()).setData('inn_yaohe_big', true, true).pos(CRIER.x, CRIER.y);
    this.costBox.addChild(this.consumeView).dataSource = ConsumeItem.createBy(YAOHE_ITEM, 1);
    this.autoBox.visible = GameData.featureData.isFeatureOpen(InnFeature.AUTO_YAOHE);
    if (this.autoBox.visible) this.singleBox.centerX = BESIDE_AUTO;
    const { each, most } = yaoheTimes();
    const text = '吆喝可快速招攬客人<#g>(每次持續<#n><#o>{0}<#n><#g>，可疊加)<#n>';
    writeIn(this.textView, GameResource.fill(text, yaoheTimeText(each)), { size: 24, align: 'center' });
    writeIn(this.autoHintBox, `一次疊到${yaoheTimeText(most)}`, { color: onPaper.soft, align: 'center' });
    DateUtil.onRoleFrame(this, this.onTimer);
  }

  setCd(cd: Cd): void {
    this.cd = cd;
    follow(this, cd, this.draw);
    this.draw();
  }

  setData(inn: Inn): void {
    this.yaoheFinishTime = inn.yaoheFinishTime;
    this.onTimer();
  }

  /** Counts the added time up on ring and clock. `done` also runs when the popup is closed meanwhile. */
  addYaoheTime(ms: number, done: () => void): void {
    this.yaoheFinishTime = Math.max(DateUtil.now(), this.yaoheFinishTime);
    this.afterCount = done;
    const end = { yaoheFinishTime: this.yaoheFinishTime + ms };
    Tween.to(this, end, SpeedUtil.transformTime(COUNT_UP_MS), Ease.linear, () => this.finishAddTime());
  }

  override destroy(destroyChildren?: boolean): void {
    super.destroy(destroyChildren);
    this.finishAddTime();
  }

  getGuideList(): number[] {
    return [GUIDE_SHOUT];
  }

  getGuideTarget(): Sprite | null {
    return this.visible && GameData.featureData.getFeature(InnFeature.YAOHE).displayTipNum > 0 ? this.yaoHeBtn : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  private finishAddTime(): void {
    const { afterCount } = this;
    this.afterCount = null;
    afterCount?.();
  }

  private draw(): void {
    const left = this.cd!.getValue();
    const free = GameResource.fill('<#g>免費次數：{0}/{1}次<#n>', left, this.cd!.getMax());
    this.consumeView.visible = left <= 0;
    writeIn(this.costBox, left > 0 ? free : '', { align: 'center' });
    this.onTimer();
  }

  private onTimer(): void {
    const rest = this.yaoheFinishTime - DateUtil.now();
    const [time, cdInfo] = [timeText(rest), this.cdText()];
    if (time + cdInfo === this.written) return;
    this.written = time + cdInfo;
    this.yaoheActiveBg.visible = rest > 0;
    this.yaoheDisableBg.visible = rest <= 0;
    this.yaoheBar.share = rest / yaoheTimes().most;
    writeIn(this.infoView, time, { on: 'dark', font: 'title', size: 26, align: 'center' });
    writeIn(this.timeView, cdInfo, { color: onPaper.good, align: 'center' });
  }

  private cdText(): string {
    if (!this.cd || this.cd.getValue() > 0) return '';
    const wait = DateUtil.formatTime(this.cd.getNextUpdateTime() - DateUtil.now(), '{{D}天}{hh}:{mm}:{ss}', true);
    return GameResource.fill('（免費次數恢復時間 {0}）', wait);
  }
}

function timeText(rest: number): string {
  if (rest <= 0) return '暫未吆喝';
  const pattern = rest >= HOUR ? '{hh}:{mm}:{ss}' : rest >= MINUTE ? '{mm}:{ss}' : '{s}秒';
  return GameResource.fill('吆喝中：<#o>{0}<#n>', DateUtil.formatTime(rest, pattern));
}
