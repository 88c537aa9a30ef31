import { FishGroundTemplate } from '@/conf/career/career';
import { popup, registerScreens } from '@/view';
import { FishBigAwardCmd, FishGameCmd } from '../../../commands';
import { FishBigAwardAlert } from './FishBigAwardAlert';
import { FishBigAwardViewMediator } from './FishBigAwardViewMediator';
import { FishGameBaseView } from './FishGameBaseView';
import { FishGameFestivalView } from './FishGameFestivalView';
import { FishGameQuestsView } from './FishGameQuestsView';
import { FishGameViewMediator } from './FishGameViewMediator';

/** By what the fishing is for. */
const boards: Record<number, typeof FishGameBaseView> = {
  [FishGroundTemplate.FESTIVAL]: FishGameFestivalView,
  [FishGroundTemplate.QUESTS]: FishGameQuestsView,
};

registerScreens([
  popup(FishBigAwardCmd, FishBigAwardViewMediator, (caught) => new FishBigAwardAlert(caught)),
  popup(
    FishGameCmd,
    FishGameViewMediator,
    (ground) => new (boards[ground.getTemplate().kind] ?? FishGameBaseView)(ground),
  ),
]);
