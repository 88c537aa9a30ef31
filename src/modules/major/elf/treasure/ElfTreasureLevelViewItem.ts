import { type Claim, QuestRow } from '@/component';
import type { Quests } from '@/model/meta/quests/Quests';
import { unlockText } from './unlockText';

/** A quest that unlocks advanced tracking. One that names no number is done once. */
export class ElfTreasureLevelViewItem extends QuestRow {
  protected override describe(quests: Quests): Claim {
    const claim = super.describe(quests);
    const { value, need, label } = claim.progress!;
    const progress = need ? claim.progress : { value: label ? 1 : value, need: 1, label };
    return { ...claim, progress, text: unlockText(quests) };
  }
}
