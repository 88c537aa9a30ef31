import { FeatureButton, FeatureLayoutUtil } from '@/component';
import { onDark } from '@/component/layout/tokens';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Sprite } from '@/engine';
import type { FeatureData } from '@/model/meta/feature/FeatureData';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { TextureUtil } from '@/utils/TextureUtil';

const { INFO, FURNITURE, GUESTS, DRAW, TROUBLE, TAKEOUT, YAOHE } = InnFeature;

/** From the top down. */
const COLUMN = [INFO, FURNITURE, GUESTS, DRAW, TAKEOUT, TROUBLE, YAOHE];
/** Room under the hawking button, for how long hawking lasts. */
const CLOCK = { height: 26, width: 92 };

/** The inn's own buttons, in a column. A tap raises "OPEN_FEATURE". */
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
    const shown = COLUMN.map((id) => featureData.getFeature(id)).filter(({ display }) => display);
    for (const { feature } of Object.values(this.featureMap)) {
      if (shown.includes(feature)) continue;
      this.featureMap[feature.id].destroy();
      delete this.featureMap[feature.id];
    }
    shown.forEach((feature, i) => {
      this.featureMap[feature.id] ??= this.addChild(new FeatureButton(feature, 'round'));
      this.featureMap[feature.id].pos(0, i * FeatureLayoutUtil.STEP_Y);
    });
    this.clock.pos(FeatureButton.WIDTH / 2, shown.length * FeatureLayoutUtil.STEP_Y - 8);
    this.size(FeatureButton.WIDTH, this.clock.y + CLOCK.height);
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
