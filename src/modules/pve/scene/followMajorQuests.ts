import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { MAJOR_GUIDE } from '@/model/meta/quests/Quests';
import { ProfileService } from '@/model/service/common/profile/ProfileService';

/** The player goes after the main quest by himself, so no guide has to point at it any more. */
export function followMajorQuests(): void {
  const { majorQuests } = GameData.questsData;
  const profiles = Facade.getService(ProfileService);
  if (majorQuests) profiles.finishQuestsGuide(majorQuests);
  profiles.finishGuide(MAJOR_GUIDE);
  GameData.questsData.lastQuests = majorQuests;
}
