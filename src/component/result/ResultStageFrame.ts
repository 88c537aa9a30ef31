import type { Named } from '@/component/layout';
import { ink, quality } from '@/component/layout/tokens';
import { RESULT_SCENE } from '@/conf/addresses';
import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, Ease, Point, type Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { Sparkles } from '../decoration/Sparkles';
import { TitleSweep } from '../decoration/TitleSweep';
import { QualityBanner } from '../growth/QualityBanner';
import { ShowcaseFigure } from '../growth/ShowcaseFigure';
import { Rays } from './Rays';
import { ResultFrame } from './ResultFrame';
import type layout from './ResultStageFrame.layout';

const SPRING_MS = 600;
const RAYS = 1400;
const DISC = 560;
/** Room under the content, and the count-down's distance from the foot. */
const FOOT = 110;
const COUNT_DOWN = 76;
/** The figure stands as near the middle as the content lets it. These keep their distance from it. */
const LEAST_ROOM = 330;
/** The content's place on the lowest stage. Where it lies further down, sun and figure grow with the room. */
const LOWEST = 1000;
const LARGEST = 1.24;
const HILLS = 60;
const TITLE = -350;
const BANNER_X = 36;
const DROP = 120;
const LIGHTS = { x: -320, y: -340, width: 640, height: 560, number: 20 };

export interface ResultStageFrame extends Named<typeof layout> {}

/** The whole stage: a figure before a disc and rays in its quality's colour, its name down the side, the content below. */
export class ResultStageFrame extends ResultFrame {
  /** Names the figure, at the left edge of any stage. */
  readonly banner = new QualityBanner();

  override createChildren(): void {
    this.createView('ResultStageFrame');
    const { sun, look } = this;
    const { line } = quality[look.quality] ?? quality[0];
    this.coversStage = true;
    this.addChild(this.banner).x = BANNER_X;
    this.titleLabel.text = [...look.title].join('\n');
    TitleSweep.over(this.titleLabel);
    sun.addChild(new Rays(RAYS, line));
    const lights = sun.addChild(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 }, 3));
    drawPicture(lights.graphics, RESULT_SCENE.disc, -DISC / 2, -DISC / 2, DISC, DISC, { tint: line });
  }

  override fit(content: Sprite): number {
    const { width, height } = ClientConfig;
    this.size(width, height);
    this.graphics.clear();
    this.graphics.drawRect(0, 0, width, height, ink[900]);
    content.pos((width - content.width) / 2, height - FOOT - content.height);
    const middle = Math.max(LEAST_ROOM, Math.round(content.y * 0.54));
    const scale = Math.max(1, Math.min(LARGEST, content.y / LOWEST));
    for (const part of [this.sun, this.figure]) part.scale(scale).y = middle;
    this.hills.y = middle + HILLS;
    this.hills.height = Math.max(this.hills.height, height - this.hills.y);
    this.banner.y = this.titleLabel.y = Math.max(40, middle + TITLE * scale);
    for (const part of this.figure.children) if (part instanceof ShowcaseFigure) part.keepOff(this.banner, this.figure);
    return height - COUNT_DOWN;
  }

  /** It covers the whole stage, so "beside" means beside the disc. */
  override hitTestPoint(stageX: number, stageY: number): boolean {
    const { x, y } = this.sun.globalToLocal(new Point(stageX, stageY));
    return Math.hypot(x, y) < DISC / 2;
  }

  enter(_body: Sprite, done: () => void): Tween {
    const ms = SpeedUtil.transformTime(SPRING_MS);
    // The screen below stays in sight until the sun has begun to rise.
    Tween.from(this, { alpha: 0 }, ms / 3, Ease.sineOut);
    Tween.from(this.sun, { scaleX: 0.4, scaleY: 0.4, alpha: 0 }, ms, Ease.cubicOut);
    for (const hanging of [this.titleLabel, this.banner]) {
      Tween.from(hanging, { pivotY: DROP, alpha: 0 }, ms / 2, Ease.cubicOut, null, ms / 2);
    }
    return Tween.from(this.figure, { scaleX: 0, scaleY: 0, alpha: 0 }, ms, Ease.backOut, done);
  }
}
