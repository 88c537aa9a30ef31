import { AreaActivityId } from '@/conf/activity/ActivityId';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { byHand, PlainMediator, page, popup, registerScreens } from '@/view';
import { ActivityQuestsCmd, PetRaceEndCmd, PetRaceQuestsCmd, PetRaceSceneCmd } from '../../commands';
import { PetRaceBetRankView } from './PetRaceBetRankView';
import { PetRaceBetRecordView } from './PetRaceBetRecordView';
import { PetRaceEndView } from './PetRaceEndView';
import { PetRaceEndViewMediator } from './PetRaceEndViewMediator';
import { PetRacePublicizeView } from './PetRacePublicizeView';
import { PetRacePublicizeViewMediator } from './PetRacePublicizeViewMediator';
import { PetRaceSceneView } from './PetRaceSceneView';
import { PetRaceSceneViewMediator } from './PetRaceSceneViewMediator';

/** The day's quests, which bring the stakes. */
const QUESTS = {
  activityId: AreaActivityId.PET_RACE,
  ofArea: true,
  questsType: QuestsTemplate.TYPE_PET_RACE,
  questsUpdate: 'PET_RACE_QUESTS_UPDATE',
} as const;

registerScreens([
  page(501820, () => new PetRacePublicizeViewMediator(new PetRacePublicizeView())),
  page(501820011, () => new PlainMediator(new PetRaceBetRecordView())),
  page(501820012, () => new PlainMediator(new PetRaceBetRankView())),
  popup(PetRaceSceneCmd, PetRaceSceneViewMediator, () => new PetRaceSceneView()),
  popup(PetRaceEndCmd, PetRaceEndViewMediator, (log) => new PetRaceEndView(log)),
  byHand(PetRaceQuestsCmd, () => ActivityQuestsCmd.start(QUESTS)),
]);
