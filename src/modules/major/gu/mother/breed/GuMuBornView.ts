import { showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView } from '@/core/ui';
import { type Rect, Sprite, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { GuMu } from '@/model/meta/gu/GuMu';
import { follow } from '@/model/meta/Updater';
import { DataUtil } from '@/utils/DataUtil';
import { DateUtil } from '@/utils/DateUtil';
import { HOUR, MINUTE, SECOND } from '@/utils/spans';
import type { GuideClient } from '@/view/GuideClient';
import { GuMuBornLight } from './GuMuBornLight';
import type layout from './GuMuBornView.layout';

export const FAST_COST = 7003;
const GUIDES = { receive: 25304, fast: 25207 };
const LIGHTS = 100;
const LIGHT_FRAMES = 250;
/** One beat of the heart, and the frames in which it swells and fades. */
const BEAT = { frames: 80, edge: 30, grows: 0.4 };
const TEXT = '蠱母正在培育中...';
const HOPS = [1, 2, 3, 4, 5, 6, 5, 4, 3, 2, 1];
const HOP_CYCLE = 10 * HOPS.length;
const HOP_MS = 50;
const [GLYPH, DOT] = [26, 13];

const padded = (value: number) => String(value).padStart(2, '0');

export interface GuMuBornView extends Named<typeof layout> {}

/** The gu mother while she breeds: her heart, and how long it still takes. Then her gu wait to be taken. */
export class GuMuBornView extends View implements GuideClient {
  readonly lightList: GuMuBornLight[] = [];
  private readonly glyphs = [...TEXT].map((text) => writeGlyph(text));
  private readonly feature = GameData.featureData.getFeature(FeatureId.GU_RUMORS);
  private readonly cost = ConstantTemplate.getConsumeItem(FAST_COST);
  private guMu: GuMu | null = null;
  private frameCount = 0;
  private bubbleCount = 0;

  override createChildren(): void {
    this.createView('GuMuBornView');
    this.bubbleBox.addChildren(...this.glyphs);
    this.lightBox.mouseEnabled = this.cloudBg.mouseEnabled = false;
    this.feature.onUpdate(this, this.drawRumorDot);
    this.timerLoop(HOP_MS, this, this.drawBubble);
    this.drawBubble();
    this.drawRumorDot();
  }

  setGuMu(guMu: GuMu | null): void {
    this.guMu = guMu;
    follow(this, guMu, this.draw);
    if (guMu) this.draw();
    else DateUtil.offTimer(this, this.countDown);
  }

  layout(): void {
    if (!this.heartBg) return;
    const { heartBg, cloudBg } = this;
    const shift = Math.min(0, Math.floor(((ClientConfig.height - 1280) * 17) / 40 - 68));
    heartBg.y = cloudBg.y = shift + 760 - heartBg.height;
  }

  override changeSize(): void {
    super.changeSize();
    this.layout();
  }

  draw(): void {
    const { guMu } = this;
    if (!guMu) return;
    const isBreeding = DateUtil.now() <= guMu.nextBornTime;
    this.setBornVisible(isBreeding);
    if (isBreeding) {
      DateUtil.onTimer(this, this.countDown);
      this.countDown();
    } else DateUtil.offTimer(this, this.countDown);
  }

  /** False: the gu are there. */
  setBornVisible(isBreeding: boolean): void {
    const isFree = this.guMu?.matchCount === 1;
    this.bubbleBox.visible = this.timeBox.visible = this.fastBtn.visible = this.costBox.visible = isBreeding;
    this.receiveBtn.visible = !isBreeding;
    showRedDot(this.receiveBtn, !isBreeding);
    writeIn(this.titleBox, isBreeding ? '距離培育完成' : '培育完成，快看看新的靈蠱！', {
      font: 'title',
      size: 28,
      align: 'center',
      color: onPaper.number,
    });
    const price = `${TextUtil.createItemImageText(this.cost.id)}${this.cost.num}`;
    writeIn(this.costBox, isFree ? '<#g>首次免費<#n>' : price, { align: 'center', size: 23 });
  }

  startFrame(): void {
    this.frameLoop(1, this, this.onFrame);
  }

  initLightSan(): void {
    for (let i = 0; i < LIGHTS; i++) this.addLight(DataUtil.random(0, LIGHT_FRAMES - 1)).fly();
  }

  getGuideList(): number[] {
    return Object.values(GUIDES);
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    if (!this.visible) return null;
    if (id === GUIDES.receive && this.receiveBtn.visible) return this.receiveBtn;
    if (id === GUIDES.fast && this.fastBtn.visible && this.guMu?.matchCount === 1) return this.fastBtn;
    return null;
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    this.setGuMu(null);
    super.destroy(destroyChildren);
  }

  private countDown(): void {
    const rest = (this.guMu?.nextBornTime ?? 0) - DateUtil.now();
    if (rest < 0) {
      this.draw();
      GuideView.check(false);
      return;
    }
    const parts = [rest / HOUR, (rest % HOUR) / MINUTE, (rest % MINUTE) / SECOND];
    for (const [i, box] of [this.hourBox, this.minuteBox, this.secondBox].entries()) {
      writeIn(box, padded(Math.floor(parts[i])), { on: 'dark', font: 'title', size: 38, align: 'center' });
    }
  }

  private drawRumorDot(): void {
    showRedDot(this.rumorBtn, this.feature.displayTipNum > 0);
  }

  /** One character after the other hops. */
  private drawBubble(): void {
    const step = this.bubbleCount++ % HOP_CYCLE;
    const hopping = Math.floor(step / HOPS.length);
    const { width, height } = this.bubbleBox;
    let x = (width - (TEXT.length - 3) * GLYPH - 3 * DOT) / 2;
    this.glyphs.forEach((glyph, i) => {
      glyph.pos(x, height / 2 - (i === hopping ? HOPS[step % HOPS.length] : 0));
      x += TEXT[i] === '.' ? DOT : GLYPH;
    });
  }

  private addLight(frameCount = 0): GuMuBornLight {
    const { heartBg, lightBox, lightList } = this;
    const light = lightBox.addChild(GuMuBornLight.newInstance());
    Object.assign(light, {
      scaleSize: DataUtil.random(0, 999) / 1000,
      flyAngle: DataUtil.random(0, 359),
      frameCount,
      initX: ClientConfig.width / 2,
      initY: heartBg.y + heartBg.height / 2,
    });
    light.draw();
    lightList.push(light);
    return light;
  }

  private onFrame(): void {
    const { lightList, iconBg, heartView, cloudBg } = this;
    const frame = this.frameCount++;
    for (let i = lightList.length - 1; i >= 0; i--) {
      if (!lightList[i].fly()) lightList.splice(i, 1)[0].recycle();
    }
    if (frame % 2 === 0) this.addLight();
    iconBg.rotation--;
    const beat = frame % BEAT.frames;
    if (beat < BEAT.edge) heartView.alpha = beat / BEAT.edge;
    if (beat > BEAT.frames - BEAT.edge) heartView.alpha = (BEAT.frames - beat) / BEAT.edge;
    heartView.scale(1 + (beat / BEAT.frames) * BEAT.grows);
    cloudBg.alpha = Math.max(0, Math.sin((frame * Math.PI) / 180));
  }
}

function writeGlyph(text: string): Sprite {
  const glyph = new Sprite();
  glyph.graphics.fillText(text, 0, 0, { font: 'title', size: 25, color: onPaper.text, valign: 'middle' });
  return glyph;
}
