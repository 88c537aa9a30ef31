import { type Claim, QuestRow } from '@/component';
import type { Quests } from '@/model/meta/quests/Quests';

/** A quest of the pass. One to which no way leads has its grey button from the start. */
export class BattlePassQuestsViewItem extends QuestRow {
  constructor() {
    super({ text: 'beside', textWidth: 330 });
  }

  protected override describe(quests: Quests): Claim {
    const claim = super.describe(quests);
    const template = quests.getTemplate();
    const isOpen = claim.state === 'go' || claim.state === 'unreached';
    const hasWay = !!template.getTypeTemplate()?.canPath;
    const shown = { ...claim, awards: template.items.slice(0, 1) };
    return isOpen && !hasWay ? { ...shown, state: 'unreached', label: '領取' } : shown;
  }
}
