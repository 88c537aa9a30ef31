import type { Quests } from '@/model/meta/quests/Quests';
import { GameResource } from '@/utils/GameResource';

/** What an unlock quest asks for, with its number written as that kind of number is. */
export function unlockText(quests: Quests): string {
  const { desc, needNum, needType } = quests.getTemplate();
  if (!needNum) return desc;
  const number = needType === 'profileFc' ? GameResource.getLongNumber(needNum) : GameResource.getLongNumber(needNum);
  return GameResource.fill(desc, number);
}
