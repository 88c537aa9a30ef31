import { onPaper } from '@/component/layout/tokens';
import type { Quests } from '@/model/meta/quests/Quests';
import { type Claim, type ClaimLook, ClaimRow, type ClaimState } from './ClaimRow';

function stateOf(quests: Quests): ClaimState {
  if (quests.isFinished()) return 'received';
  if (quests.isCompassable()) return 'due';
  return quests.hasOpenWay() && !quests.getLockDesc() ? 'go' : 'unreached';
}

/** A quest with its progress and awards. Raises "E_PATH" and "E_HAND" with the id of its template. */
export class QuestRow extends ClaimRow<Quests> {
  protected override readonly events = { claim: 'E_HAND', go: 'E_PATH' };

  constructor(look: ClaimLook = { cellSize: 70 }) {
    super(look);
  }

  protected describe(quests: Quests): Claim {
    const template = quests.getTemplate();
    const { needNum: need, items } = template;
    const state = stateOf(quests);
    const isDone = state === 'due' || state === 'received';
    return {
      state,
      label: quests.getLockDesc() || undefined,
      awards: items,
      text: template.getQuestsDesc(onPaper.warn).desc,
      progress: isDone ? { value: need, need, label: '完成' } : { value: quests.getNeedNum(), need },
    };
  }

  protected override payloadOf(quests: Quests): number {
    return quests.templateId;
  }
}
