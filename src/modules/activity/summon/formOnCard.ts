import type { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

/** The form that a card shows. Null for goods. */
export function formOnCard(award: AwardItem): WarriorFormState | null {
  const card = award.getTemplate();
  const { warriorData } = GameData;
  if (card.isWarriorFormCard()) return warriorData.formMap[card.target] ?? null;
  const warrior = card.isWarriorCard() || card.isFakeWarriorCard() ? warriorData.getWarrior(card.target) : null;
  return warrior && warriorData.formMap[warrior.template.initForm];
}
