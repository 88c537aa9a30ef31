import { type Claim, ClaimRow } from '@/component';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { GameResource } from '@/utils/GameResource';

/** One achievement of a maze. Raises "E_MAZE_ACHIEVE_RECEIVE" with its id. */
export class MazeAchieveViewItem extends ClaimRow<Achieve> {
  protected override readonly events = { claim: 'E_MAZE_ACHIEVE_RECEIVE' };

  constructor() {
    super({ note: true });
  }

  protected override payloadOf({ templateId }: Achieve): number {
    return templateId;
  }

  protected describe(achieve: Achieve): Claim {
    const { name, desc, needNum, items } = achieve.getTemplate();
    return {
      text: name,
      note: GameResource.fill(desc, `<#o>${needNum}<#n>`),
      awards: items,
      progress: { value: achieve.reached ? needNum : achieve.getNeedNum(), need: needNum },
      state: achieve.received ? 'received' : achieve.canReceive() ? 'due' : 'unreached',
    };
  }
}
