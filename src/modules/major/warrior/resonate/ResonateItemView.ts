import { onPaper, seal } from '@/component/layout/tokens';
import { Sprite } from '@/engine';
import type { ResonateData } from '@/model/meta/warrior/ResonateData';
import { ResonateState } from '@/model/meta/warrior/ResonateState';
import { ResonateBallView } from './ResonateBallView';

const ROUND_RADIUS = 250;
const TOP = -90;

/** The balls of the resonances on a ring, from the top with the clock. The level stands in the middle, its own point. */
export class ResonateItemView extends Sprite {
  private readonly ballLayer = this.addChild(new Sprite());
  private readonly levelView = this.addChild(new Sprite());
  private readonly balls: ResonateBallView[] = [];

  setData(data: ResonateData): void {
    const { resonateList } = data;
    resonateList.forEach((resonate, i) => {
      const angle = TOP + (360 * i) / resonateList.length;
      const turn = (angle * Math.PI) / 180;
      this.balls[i] ??= this.ballLayer.addChild(new ResonateBallView());
      this.balls[i].pos(Math.cos(turn) * ROUND_RADIUS, Math.sin(turn) * ROUND_RADIUS).setData(resonate, angle);
    });
    this.drawLevel(data.getLevelTemplate()?.level ?? 0);
  }

  getFormationRedBall(): ResonateBallView | null {
    return this.balls.find(({ resonate }) => resonate?.hasFlag(ResonateState.FLAG_WAITING)) ?? null;
  }

  private drawLevel(level: number): void {
    const { graphics } = this.levelView;
    const style = { font: 'title', color: onPaper.text, align: 'center', valign: 'middle' } as const;
    graphics.clear();
    graphics.fillText('共鳴', 0, -60, { ...style, size: 28 });
    graphics.fillText(String(level), 0, 0, { ...style, size: 84, color: seal[700] });
    graphics.fillText('級', 0, 62, { ...style, size: 28 });
  }
}
