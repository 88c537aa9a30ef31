import { GameData } from '@/model/meta/GameData';
import { popup, registerScreens } from '@/view';
import { HuntContestPhotoCmd, HunterAwardCmd, HunterGameCmd } from '../../../commands';
import { HuntContestPhotoView } from './HuntContestPhotoView';
import { HuntContestPhotoViewMediator } from './HuntContestPhotoViewMediator';
import { HunterAwardAlert } from './HunterAwardAlert';
import { HunterAwardViewMediator } from './HunterAwardViewMediator';
import { HunterContestAwardAlert } from './HunterContestAwardAlert';
import { HunterGameView } from './HunterGameView';
import { HunterGameViewMediator } from './HunterGameViewMediator';

registerScreens([
  popup(HuntContestPhotoCmd, HuntContestPhotoViewMediator, (ground) => new HuntContestPhotoView(ground)),
  popup(HunterAwardCmd, HunterAwardViewMediator, (handler) => {
    const isContest = GameData.careerData.hunterInfo.getCurrGroundTemp()?.isContest();
    return isContest ? new HunterContestAwardAlert(handler) : new HunterAwardAlert(handler);
  }),
  popup(HunterGameCmd, HunterGameViewMediator, (ground) => new HunterGameView(ground)),
]);
