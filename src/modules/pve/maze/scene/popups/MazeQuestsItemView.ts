import { type Claim, ClaimRow } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import type { MazeTarget } from '@/model/meta/maze/MazeTarget';
import { targetText } from '../panels/MazeTargetRenderer';

/** One target of the level. Raises "RECEIVE_AWARD" with it. */
export class MazeQuestsItemView extends ClaimRow<MazeTarget> {
  protected override readonly events = { claim: 'RECEIVE_AWARD' };

  protected describe(target: MazeTarget): Claim {
    const { available, received, num, needNum } = target;
    return {
      text: targetText(target, onPaper.good, onPaper.bad),
      awards: target.getTemplate().awardList,
      progress: { value: num, need: needNum },
      state: received ? 'received' : available ? 'due' : 'unreached',
      label: received || available ? undefined : '未完成',
    };
  }
}
