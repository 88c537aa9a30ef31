import { Facade } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { MAJOR_GUIDE } from '@/model/meta/quests/Quests';
import { ProfileService } from '@/model/service/common/profile/ProfileService';

/** The guide flag and step while the quest runs, and when it is done. */
const STEPS = { accepted: [1, 11002], done: [2, 11102] } as const;

/** The player goes after the main quest by himself, so no guide has to point at it any more. */
export function followMajorQuests(): void {
  const { majorQuests } = GameData.questsData;
  const profiles = Facade.getService(ProfileService);
  const steps = majorQuests?.isCompassable() ? STEPS.done : majorQuests?.isAccepted() && STEPS.accepted;
  if (steps) {
    majorQuests!.addGuideFlag(steps[0]);
    profiles.finishGuide(steps[1]);
    GuideView.check();
  }
  profiles.finishGuide(MAJOR_GUIDE);
  GameData.questsData.lastQuests = majorQuests;
}
