/*
 * Dresses the sun, rays and title of the panel, then staggers their entrance. The tween that
 * `enter` returns is the body's alone, so `done` comes before title and rays have settled.
 */
import type { Named } from '@/component/layout';
import { Ease, type Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { Sparkles } from '../decoration/Sparkles';
import { TitleSweep } from '../decoration/TitleSweep';
import { Rays } from './Rays';
import { ResultFrame } from './ResultFrame';
import type layout from './ResultPanelFrame.layout';

const GROW_MS = 400;
const TITLE_MS = 300;
const RAYS = 640;
/**
 * In the frame's own coordinates: from -170 to -10, so the lights stay above the panel's upper
 * edge.
 */
const LIGHTS = { x: 120, y: -170, width: 432, height: 160, number: 14 };

export interface ResultPanelFrame extends Named<typeof layout> {}

/** A panel that grows from its middle; then its title comes down on the sun. */
export class ResultPanelFrame extends ResultFrame {
  override createChildren(): void {
    this.createView('ResultPanelFrame');
    this.titleLabel.text = this.look.title;
    this.raysView.addChild(new Rays(RAYS));
    this.addChild(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 }));
    TitleSweep.over(this.titleLabel);
  }

  enter(body: Sprite, done: () => void): Tween {
    const [grow, stamp] = [GROW_MS, TITLE_MS].map(SpeedUtil.transformTime);
    // Title and rays wait until the panel has grown: at plain speed they start at 400 ms and end
    // at 700 and 1000.
    Tween.from(this.titleLabel, { scaleX: 3, scaleY: 3, alpha: 0 }, stamp, Ease.backOut, null, grow);
    Tween.from(this.raysView, { scaleX: 0, scaleY: 0 }, 2 * stamp, Ease.cubicOut, null, grow);
    return Tween.from(body, { scaleX: 0, scaleY: 0 }, grow, Ease.backOut, done);
  }
}
