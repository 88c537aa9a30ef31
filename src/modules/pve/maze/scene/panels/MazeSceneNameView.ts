import { EffectView } from '@/component';
import { gold, ink } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';

const WAIT_MS = 320;
const STROKE = 'effect_place_name';
/** The name fades in, stays and fades out with these pictures of the stroke. */
const [IN, OUT, FADES] = [4, 15, 7];
const NAME = { font: 'title', color: gold[100], stroke: ink[900], strokeWidth: 8, align: 'center' } as const;

/** Says over the level where the hero is: a brush stroke with the name of the maze. It goes by itself. */
export class MazeSceneNameView extends Sprite {
  constructor() {
    super();
    this.mouseEnabled = false;
  }

  setLevel(templateId: number, level: number): void {
    this.timerOnce(SpeedUtil.transformTime(WAIT_MS), this, () => this.init(templateId, level));
  }

  private init(templateId: number, level: number): void {
    const stroke = this.addChild(EffectView.create());
    const nameView = this.addChild(new Sprite());
    const { name = '' } = GameConfig.getMazeTemplate(templateId) ?? {};
    const floor = GameConfig.getMazeLevelTemplate(templateId, level)?.name ?? '';
    nameView.graphics.fillText(name, 0, -18, { ...NAME, size: 60, valign: 'middle' });
    nameView.graphics.fillText(GameResource.fill('第{0}層　{1}', level, floor), 0, 42, {
      ...NAME,
      size: 28,
      valign: 'middle',
    });
    nameView.alpha = 0;
    const fade = (frame: number) => {
      nameView.alpha = frame < IN ? frame / IN : frame < OUT ? 1 : Math.max(0, (OUT + FADES - 1 - frame) / FADES);
    };
    stroke.setData(STROKE, true, false, null, fade, () => {
      stroke.recover();
      this.destroy();
    });
  }
}
