import { type Claim, ClaimRow } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { Image } from '@/engine';
import type { MazeTarget } from '@/model/meta/maze/MazeTarget';
import { TARGET_ICONS, targetText } from '../panels/MazeTargetRenderer';

const ICON = 56;

/** One target of the level. Raises "RECEIVE_AWARD" with it. */
export class MazeQuestsItemView extends ClaimRow<MazeTarget> {
  protected override readonly events = { claim: 'RECEIVE_AWARD' };
  /** What kind of target it is. */
  private readonly icon = new Image();

  constructor() {
    super({ steps: true });
    const { icon, stepBox } = this;
    stepBox.addChild(icon).size(ICON, ICON).x = (stepBox.width - ICON) / 2;
    icon.centerY = 0;
  }

  protected describe(target: MazeTarget): Claim {
    const { available, received, num, needNum } = target;
    this.icon.skin = TARGET_ICONS[target.getTemplate().type];
    return {
      text: targetText(target, onPaper.good, onPaper.bad),
      awards: target.getTemplate().awardList,
      progress: { value: num, need: needNum },
      state: received ? 'received' : available ? 'due' : 'unreached',
      label: received || available ? undefined : '未完成',
    };
  }
}
