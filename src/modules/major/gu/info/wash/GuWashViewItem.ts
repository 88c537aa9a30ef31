/*
 * Shows one attribute of a gu as a row: name plate, two bars on one spot, value, offered
 * difference and lock. setData has to come first, since the other drawing methods read the gu that
 * it stores. The getters offers and shownRate decide whether the offered or the own value is on
 * show. showAttr slides from one to the other, and its tween ends in drawBar, which puts both bars
 * at rest again.
 */
import { EffectView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ink } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { Dispatcher, Ease, type Image, Tween, View } from '@/engine';
import { Gu } from '@/model/meta/gu/Gu';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { plateOf } from '../plateOf';
import type layout from './GuWashViewItem.layout';

/**
 * Width of a full bar, the same as that of the fill in the layout.
 */
const ROOM = 352;
/** The fill's round ends need so much. */
const LEAST = 24;
const SLIDE_MS = 240;

export interface GuWashViewItem extends Named<typeof layout> {}

/** An attribute of a gu: how far it has been washed, and what the last wash offers. Its lock raises "E_LOCK_ATTR" with its type. */
export class GuWashViewItem extends View {
  private gu!: Gu;
  private glow: EffectView | null = null;

  constructor(readonly attrType: number) {
    super();
    this.createView('GuWashViewItem');
    this.lockBox.name = `lock${attrType}`;
    this.lockBox.on('click', this, this.onLock);
  }

  setData(gu: Gu): void {
    this.gu = gu;
    this.draw();
    this.drawBar();
  }

  draw(): void {
    const { gu, attrType, lockBox } = this;
    const { name } = GameConfig.getGuAttrTemplate(gu.getTemplate().type, attrType) ?? {};
    const isLocked = gu.lockAttr.includes(attrType);
    // With the most locks taken, the rows without one fade but still take taps, so that onLock can
    // tell why.
    const isBarred = !isLocked && gu.lockAttr.length >= Gu.MOST_LOCKS;
    lockBox.skin = `ui/gu/lock_${isLocked ? 'on' : 'off'}.png`;
    lockBox.alpha = isBarred ? 0.4 : 1;
    this.nameBg.skin = plateOf(gu, this.shownRate);
    writeIn(this.nameBox, name, { on: 'dark', align: 'center', color: '#FFFFFF' });
    writeIn(this.gainBox, isLocked ? '' : this.gainText, { size: 22, bold: true });
  }

  drawBar(): void {
    const width = this.widthOf(this.shownRate);
    // Both bars get the same width and green lies above red, so no red is seen at rest. Clearing
    // the tweens first keeps a running slide from changing the width afterwards.
    for (const bar of [this.bar, this.redBar]) {
      Tween.clearAll(bar);
      bar.width = width;
      bar.visible = width > 0;
    }
    this.writeValue();
    // The glow goes by the gu's own rate, even while an offer is on show.
    this.showGlow(this.gu.isOrange(this.gu.getGuAttrRateByType(this.attrType)));
  }

  /** The page has turned from what is offered to what counts, or back: the bar runs there. */
  showAttr(): void {
    const { gu, attrType, bar, redBar } = this;
    // A locked attribute shows its own value on both sides of the switch, so there is nothing to
    // slide.
    if (gu.lockAttr.includes(attrType)) return;
    const [offered, own] = [gu.getGuWashAttrRateByType(attrType), gu.getGuAttrRateByType(attrType)];
    const [shown, other] = gu.showOrigin ? [own, offered] : [offered, own];
    const [to, from] = [this.widthOf(shown), this.widthOf(other)];
    this.nameBg.skin = plateOf(gu, shown);
    this.writeValue();
    // What is lost shrinks away in red; what is gained grows in green.
    if (from > to) this.run(redBar, from, to, bar);
    else this.run(bar, from, to, redBar);
  }

  /** Celebrates that it has reached the last band. */
  upBarMax(delay: number): void {
    this.timerOnce(delay, this, () => {
      TipsView.showEffect('devil_mirage_explore', this, 108 + ROOM, 24);
      this.draw();
      this.drawBar();
    });
  }

  private get offers(): boolean {
    const { gu, attrType } = this;
    return !gu.showOrigin && gu.getGuWashAttrRateByType(attrType) > 0 && !gu.lockAttr.includes(attrType);
  }

  private get shownRate(): number {
    const { gu, attrType } = this;
    return this.offers ? gu.getGuWashAttrRateByType(attrType) : gu.getGuAttrRateByType(attrType);
  }

  /** By how much the offer differs from what counts. */
  private get gainText(): string {
    // Takes no notice of showOrigin, so the difference stays while the own values are shown. A
    // loss brings its own minus sign: 12 offered against 15 gives "-3 ↓", 18 against 15 gives "+3
    // ↑".
    const { gu, attrType } = this;
    if (gu.getGuWashAttrRateByType(attrType) <= 0) return '';
    const gain = gu.getGuWashAttrNumByType(attrType) - gu.getGuWashAttrByType(attrType);
    if (!gain) return '';
    return gain > 0 ? `<#g>+${gain} ↑<#n>` : `<#r>${gain} ↓<#n>`;
  }

  /**
   * Takes a rate in percent: 50 gives 176, 3 gives 10 and is raised to 24, above 100 stays at 352,
   * and 0 or less gives 0, which hides the bar.
   */
  private widthOf(rate: number): number {
    return rate > 0 ? Math.max(LEAST, Math.floor(Math.min(rate / 100, 1) * ROOM)) : 0;
  }

  private writeValue(): void {
    const { gu, attrType } = this;
    const { attrName = '' } = GameConfig.getGuAttrTemplate(gu.getTemplate().type, attrType) ?? {};
    const value = this.offers ? gu.getGuWashAttrNumByType(attrType) : gu.getGuWashAttrByType(attrType);
    const text = GameResource.fill('{0}{1}/{2}', attrName, value, gu.getGuAttrMaxNumByType(attrType));
    const style = { font: 'body', size: 21, bold: true, color: '#FFFFFF', stroke: ink[900], strokeWidth: 3 } as const;
    const { graphics, width, height } = this.barSp;
    // The text is drawn straight onto barSp, so without clearing, the new value would lie over the
    // old one.
    graphics.clear();
    graphics.fillText(text, width / 2, height / 2, { ...style, align: 'center', valign: 'middle' });
  }

  private run(moving: Image, from: number, to: number, still: Image): void {
    for (const bar of [moving, still]) {
      Tween.clearAll(bar);
      bar.visible = true;
    }
    // The still bar takes the shorter width. From 200 down to 120, green stands at 120 while red
    // shrinks above it to 120; from 120 up to 200, green grows over a red bar of 120.
    still.width = Math.min(from, to);
    moving.width = from;
    Tween.to(moving, { width: to }, SpeedUtil.transformTime(SLIDE_MS), Ease.linear, () => this.drawBar());
  }

  private showGlow(shows: boolean): void {
    // Stops here if the glow is already as wanted, so repeated calls to drawBar neither stack
    // effects nor restart the one that runs.
    if (shows === !!this.glow) return;
    this.glow?.recover();
    this.glow = shows ? this.glowBox.addChild(EffectView.create()).setData('gu_talent2', true, true) : null;
  }

  private onLock(): void {
    const { gu, attrType } = this;
    // The limit only stops new locks, since a locked attribute may still be released. A wash
    // result that awaits its answer stops both.
    if (!gu.lockAttr.includes(attrType) && gu.lockAttr.length >= Gu.MOST_LOCKS)
      TipsView.showAlert('最多鎖定兩條屬性！');
    else if (gu.hasWashResult) TipsView.showAlert('保存/放棄洗髓結果後才可更改鎖定');
    else Dispatcher.dispatch(this, 'E_LOCK_ATTR', attrType);
  }
}
