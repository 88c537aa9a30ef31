import type { Quests } from '@/model/meta/quests/Quests';
import { GameResource } from '@/utils/GameResource';

/** What an unlock quest asks for. */
export function unlockText(quests: Quests): string {
  const { desc, needNum } = quests.getTemplate();
  return needNum ? GameResource.fill(desc, GameResource.getLongNumber(needNum)) : desc;
}
