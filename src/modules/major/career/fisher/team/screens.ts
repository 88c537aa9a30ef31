import { popup, registerScreens } from '@/view';
import { FishInviteFriendCmd, FishInviteListCmd, FishTeamListCmd } from '../../../commands';
import { FishGameBeInviteView } from './FishGameBeInviteView';
import { FishGameBeInviteViewMediator } from './FishGameBeInviteViewMediator';
import { FishGameTeamInviteFriendView } from './FishGameTeamInviteFriendView';
import { FishGameTeamInviteFriendViewMediator } from './FishGameTeamInviteFriendViewMediator';
import { FishTeamListView } from './FishTeamListView';
import { FishTeamListViewMediator } from './FishTeamListViewMediator';

registerScreens([
  popup(FishInviteFriendCmd, FishGameTeamInviteFriendViewMediator, () => new FishGameTeamInviteFriendView()),
  popup(FishInviteListCmd, FishGameBeInviteViewMediator, () => new FishGameBeInviteView()),
  popup(FishTeamListCmd, FishTeamListViewMediator, () => new FishTeamListView()),
]);
