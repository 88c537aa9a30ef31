import { CountDownView, EffectView, Sparkles, WeatherView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { DAILY_POINTS } from '@/conf/goods';
import { Ease, Image, Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { SHARP_PLUS_SCORE } from '@/model/meta/activity/SharpPlusData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { SharpPlusScoreView } from '../SharpPlusScoreView';
import type layout from './SharpPlusSealView.layout';

const HALF = 280;
/** Snow falls around it. */
const WEATHER = 601;
/** It runs along the seal, and rests for a second after each round. */
const LIGHT = { key: 'sharp_plus_seal_light', scale: 1.86, pause: 25 };
const LIGHTS = { x: 0, y: 0, width: 560, height: 560, number: 24 };

export interface SharpPlusSealView extends Named<typeof layout> {}

/** The seal, which the player strengthens the more often the more active he has been today. */
export class SharpPlusSealView extends AbstractFullPopup {
  private readonly seal = this.createLayer(1);
  private readonly ring = this.createLayer(2);
  private readonly flash = this.createLayer(3);
  private readonly light = new EffectView().setData(LIGHT.key, true, true, { scale: LIGHT.scale });
  private readonly badge = new Sprite();

  override createChildren(): void {
    super.createChildren();
    const { stopTime = 0 } = GameData.activityData.getActivity(ActivityId.SHARP_PLUS) ?? {};
    const time = this.timeBox.addChild(new CountDownView());
    time.setData(stopTime, '剩餘時間：<#qg>{0}<#n>', null, null, skinUrl('veil'), { color: onDark.text });
    this.scoreBox.addChild(new SharpPlusScoreView());
    this.addChildAt(new WeatherView(WEATHER), this.getChildIndex(this.bg) + 1);
    this.light.loopDelay = LIGHT.pause;
    const lights = Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 });
    this.sealBox.addChildren(lights, this.ring, this.seal, this.light.pos(HALF, HALF), this.flash);
    this.sealBtn.addChild(this.badge).pos(this.sealBtn.width - 14, 8);
    this.rest();
    follow(this, GameData.sharpData, this.onUpdate);
    GameData.itemData.getDefaultItem(DAILY_POINTS).onUpdate(this, this.onUpdate);
    this.onUpdate();
  }

  /** A tap on the button would play nothing without the seal. */
  protected override get needsPictures(): boolean {
    return true;
  }

  /** The seal closes, its ring turns, and light goes out from it. Ends with "E_RESULT". */
  drawSeal(): void {
    const { seal, ring, flash } = this;
    seal.scale(1.4).alpha = 1;
    ring.scale(0.7).rotation = 0;
    Tween.to(seal, { scaleX: 0.7, scaleY: 0.7, alpha: 0.7 }, 160, Ease.sineInOut, () => {
      this.shine(300, () => {});
      this.beat(1);
    });
    Tween.to(ring, { rotation: 45 }, 1500, Ease.linear, () =>
      this.shine(160, () => {
        for (const layer of [seal, ring, flash]) Tween.clearAll(layer);
        this.rest();
        this.event('E_RESULT');
      }),
    );
  }

  private createLayer(layer: number): Image {
    const image = new Image(`sharpplus/seal_${layer}.png`);
    image.pivot(HALF, HALF).pos(HALF, HALF);
    return image;
  }

  /** The seal flares up and calms down until its ring has turned. */
  private beat(alpha: number): void {
    Tween.to(this.seal, { alpha }, 240, Ease.sineInOut, () => this.beat(alpha < 1 ? 1 : 0.7));
  }

  private shine(ms: number, done: () => void): void {
    const { flash } = this;
    flash.visible = true;
    flash.scale(0.7).alpha = 1;
    Tween.to(flash, { scaleX: 1.1, scaleY: 1.1, alpha: 0.3 }, ms, Ease.sineInOut, () => {
      flash.visible = false;
      done();
    });
  }

  private rest(): void {
    this.seal.scale(0.9).alpha = 0.85;
    this.ring.scale(0.9).alpha = 0.85;
    this.flash.visible = false;
  }

  private onUpdate(): void {
    const { sharpData, itemData } = GameData;
    const seal = sharpData.getSealTemplate();
    const next = sharpData.getSealNoFinishTemplate();
    const count = sharpData.getCanSealCount();
    const reward = seal
      ? `本次加固可獲得：${TextUtil.getSmallPriceText(seal.score, SHARP_PLUS_SCORE, onDark.text, true)}`
      : `<${onDark.bad}>本日加固已達上限<#n>`;
    const left = (next?.consume ?? 0) - itemData.getItemNum(DAILY_POINTS);
    const path = next ? GameResource.fill('再獲得<#o>{0}每日活躍點<#n>，加固次數+1', left) : '';
    writeIn(this.rewardBox, reward, { on: 'dark', size: 26, align: 'center' });
    writeIn(this.pathBox, path, { on: 'dark', size: 22, align: 'center' });
    this.pathBtn.visible = !!next;
    this.sealBtn.disabled = !seal;
    this.sealBtn.x = next ? 390 : (720 - this.sealBtn.width) / 2;
    this.badge.graphics.clear();
    if (count) TextureUtil.drawTipNum(this.badge.graphics, 0, 0, count);
  }
}
