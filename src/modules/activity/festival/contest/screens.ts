import { page, popup, registerScreens } from '@/view';
import { FestivalContestAwardCmd, FestivalSnowManRankCmd, FestivalTreeRankCmd } from '../../commands';
import { snowManLook, treeLook } from './contestLooks';
import { FestivalContestAwardView } from './FestivalContestAwardView';
import { FestivalContestAwardViewMediator } from './FestivalContestAwardViewMediator';
import { FestivalContestRankView } from './FestivalContestRankView';
import { FestivalSnowManRankViewMediator, FestivalTreeRankViewMediator } from './FestivalContestRankViewMediator';
import { FestivalSnowManView, FestivalSnowManViewMediator } from './snowMan';
import { FestivalTreeView, FestivalTreeViewMediator } from './tree';

registerScreens([
  page(501808, () => new FestivalSnowManViewMediator(new FestivalSnowManView())),
  page(501822, () => new FestivalTreeViewMediator(new FestivalTreeView())),
  popup(FestivalContestAwardCmd, FestivalContestAwardViewMediator, (contest) => new FestivalContestAwardView(contest)),
  popup(FestivalSnowManRankCmd, FestivalSnowManRankViewMediator, () => new FestivalContestRankView(snowManLook)),
  popup(FestivalTreeRankCmd, FestivalTreeRankViewMediator, () => new FestivalContestRankView(treeLook)),
]);
