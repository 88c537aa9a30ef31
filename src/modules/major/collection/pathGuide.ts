import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';

const PATH = 1016001;

/** The antique that the main quest has sent the player here for; 0: none. */
export function guidedAntique(): number {
  const quest = GameData.questsData.majorQuests?.getTemplate();
  const isGuided = GuideView.pathGuideTemplateId === PATH && quest?.needType.toLowerCase() === 'collectstarpath';
  return isGuided ? (quest.getNeedIds()[0] ?? 0) : 0;
}
