/*
 * Ties the commands of the fishing game and its contest to their popups. An entry pairs a command
 * with a mediator and a function that builds the view from what the command carries. FishGameCmd
 * alone can lead to two different popups, so it is registered by hand and decides by the ground at
 * each run. Importing the module is enough to register everything.
 */
import { FishGroundTemplate } from '@/conf/career/career';
import { byHand, popup, registerScreens } from '@/view';
import {
  FishBigAwardCmd,
  FishContestAwardCmd,
  FishContestBagCmd,
  FishContestFinishCmd,
  FishContestPhotoCmd,
  FishGameCmd,
} from '../../../commands';
import { FishContestAwardViewMediator, FishContestFinishViewMediator } from './contest/ContestAlertViewMediator';
import { FishContestAwardAlert } from './contest/FishContestAwardAlert';
import { FishContestBagView } from './contest/FishContestBagView';
import { FishContestBagViewMediator } from './contest/FishContestBagViewMediator';
import { FishContestFinishAlert } from './contest/FishContestFinishAlert';
import { FishContestPhotoView } from './contest/FishContestPhotoView';
import { FishContestPhotoViewMediator } from './contest/FishContestPhotoViewMediator';
import { FishGameContestView } from './contest/FishGameContestView';
import { FishGameContestViewMediator } from './contest/FishGameContestViewMediator';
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

/**
 * A kind that boards does not list falls back to FishGameBaseView. The same mediator serves
 * whichever view is built, so the views in boards must remain usable as a FishGameBaseView.
 */
const alone = popup(
  FishGameCmd,
  FishGameViewMediator<FishGameBaseView>,
  (ground) => new (boards[ground.getTemplate().kind] ?? FishGameBaseView)(ground),
);
/**
 * Answers the same command as alone, but with the contest's own mediator and view.
 */
const inTeams = popup(FishGameCmd, FishGameContestViewMediator, (ground) => new FishGameContestView(ground));
/**
 * The context of the command is the ground, and its template tells whether it belongs to the
 * contest.
 */
const isContest = ({ context }: FishGameCmd) => context.getTemplate().isContest();

// Neither alone nor inTeams stands here by itself: both are made for FishGameCmd, and the last
// entry passes the command on to just one of them.
registerScreens([
  popup(FishBigAwardCmd, FishBigAwardViewMediator, (caught) => new FishBigAwardAlert(caught)),
  popup(FishContestAwardCmd, FishContestAwardViewMediator, (caught) => new FishContestAwardAlert(caught)),
  popup(FishContestBagCmd, FishContestBagViewMediator, () => new FishContestBagView()),
  popup(FishContestFinishCmd, FishContestFinishViewMediator, (handler) => new FishContestFinishAlert(handler)),
  popup(FishContestPhotoCmd, FishContestPhotoViewMediator, (ground) => new FishContestPhotoView(ground)),
  byHand(FishGameCmd, (command) => (isContest(command) ? inTeams : alone).run(command)),
]);
