import { FeatureButton, FeatureLayoutUtil } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Sprite } from '@/engine';
import type { FeatureData } from '@/model/meta/feature/FeatureData';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

const { INFO, FURNITURE, GUESTS, DRAW, TROUBLE, TAKEOUT, YAOHE } = InnFeature;

/** They stand at the wall, so that the floor is the guests', and leave the door of the training room free. */
const BUTTONS = [INFO, FURNITURE, GUESTS, DRAW, TAKEOUT, TROUBLE, YAOHE];
const PER_LINE = 6;
/** Room under the hawking button, for how long hawking lasts. */
const CLOCK = { height: 26, width: 92 };

/** The inn's own buttons. A tap raises "OPEN_FEATURE". */
export class InnFeatureView extends Sprite {
  readonly featureMap: Record<number, FeatureButton> = {};
  private readonly clock = this.addChild(new Sprite());

  constructor() {
    super();
    this.mouseThrough = true;
    GameData.innData.inn.onUpdate(this, this.drawClock);
    DateUtil.onTimer(this, this.drawClock);
  }

  get yaoheView(): FeatureButton | null {
    return this.featureMap[YAOHE] ?? null;
  }

  setFeatureData(featureData: FeatureData): void {
    const shown = BUTTONS.map((id) => featureData.getFeature(id)).filter(({ display }) => display);
    for (const { feature } of Object.values(this.featureMap)) {
      if (shown.includes(feature)) continue;
      this.featureMap[feature.id].destroy();
      delete this.featureMap[feature.id];
    }
    const { STEP_X, STEP_Y } = FeatureLayoutUtil;
    shown.forEach((feature, i) => {
      this.featureMap[feature.id] ??= this.addChild(new FeatureButton(feature, 'round'));
      this.featureMap[feature.id].pos((i % PER_LINE) * STEP_X, Math.floor(i / PER_LINE) * STEP_Y);
    });
    const { x = 0, y = 0 } = this.yaoheView ?? {};
    this.clock.pos(x + FeatureButton.WIDTH / 2, y + STEP_Y - 8);
    this.drawClock();
  }

  private drawClock(): void {
    const { graphics } = this.clock;
    const rest = GameData.innData.inn.yaoheFinishTime - DateUtil.now();
    graphics.clear();
    if (rest <= 0 || !this.yaoheView) return;
    TextureUtil.drawSkin(graphics, 'cellTag', -CLOCK.width / 2, 0, CLOCK.width, CLOCK.height);
    const style = {
      font: 'body',
      size: 18,
      bold: true,
      color: onDark.good,
      align: 'center',
      valign: 'middle',
    } as const;
    graphics.fillText(DateUtil.formatTime(rest, '{h}:{mm}:{ss}'), 0, CLOCK.height / 2, style);
  }
}
