import { onPaper, seal } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { drawRichText, Ease, Image, type Point, Sprite, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Activation } from '@/model/meta/tournament/PartnerData';
import { SpeedUtil } from '@/utils/SpeedUtil';

const [WIDTH, HEIGHT] = [510, 640];
const SMALL = 0.1;
const [GROW_MS, STAND_MS, FLY_MS] = [400, 1000, 400];
const LINE = 44;
/** From its middle down to its foot, where a banner covers none of its words. */
export const BELOW_WORDS = 204;

/** A scroll that grows, tells what a partner has activated, and flies to a point of the page. */
export class PartnerActivationView extends Sprite {
  private readonly scroll = this.addChild(new Sprite());

  constructor(
    activation: Activation,
    name: string,
    private readonly end: Point,
  ) {
    super();
    const { graphics } = this.scroll.addChild(new Image('ui/bg/dragon_chain_bg.png')).addChild(new Sprite());
    const middle = WIDTH / 2;
    const style = { font: 'title', align: 'center', valign: 'middle' } as const;
    this.scroll.size(WIDTH, HEIGHT).pivot(middle, HEIGHT / 2);
    graphics.fillText(`${name}共鳴`, middle, 124, { ...style, size: 44, color: onPaper.text });
    graphics.fillText(`+${activation.level}`, middle, 196, { ...style, size: 76, color: seal[500] });
    const keys = PropertyConstants.MAJOR_FIGHT_PROP_LIST_MERGE.filter((key) => activation[key as 'hp'] > 0);
    for (const [i, line] of PropertyConstants.getValueDescList(activation, keys, 8, ' +', onPaper.good).entries()) {
      const markup = TextUtil.parse(line);
      drawRichText(graphics, markup, middle, 284 + i * LINE, { ...style, size: 32, color: onPaper.text });
    }
    this.mouseEnabled = false;
  }

  show(): void {
    const { scroll, end, parent } = this;
    const [grow, stand, fly] = [GROW_MS, STAND_MS, FLY_MS].map((ms) => SpeedUtil.transformTime(ms));
    const { width, height } = parent as Sprite;
    scroll.pos(width / 2, height / 2);
    Object.assign(scroll, { alpha: SMALL, scaleX: SMALL, scaleY: SMALL });
    Tween.to(scroll, { alpha: 1, scaleX: 1, scaleY: 1 }, grow, Ease.backOut);
    const there = { x: end.x, y: end.y, scaleX: SMALL, scaleY: SMALL };
    Tween.to(scroll, there, fly, Ease.sineInOut, () => this.destroy(), stand);
  }
}
