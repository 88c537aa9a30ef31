/*
 * Registers the popups of the contest's teams: inviting friends, answering invitations and the
 * list of teams.
 */
import { InvitationView, InviteFriendView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { popup, registerScreens } from '@/view';
import { FishInviteFriendCmd, FishInviteListCmd, FishTeamListCmd } from '../../../commands';
import { FishGameBeInviteViewMediator } from './FishGameBeInviteViewMediator';
import { FishGameTeamInviteFriendViewMediator } from './FishGameTeamInviteFriendViewMediator';
import { FishTeamListView } from './FishTeamListView';
import { FishTeamListViewMediator } from './FishTeamListViewMediator';

// The first two use common views with mediators of the contest, and the invitations' view gets its
// title and the contest's data here. Each view is built by a function and not at import.
registerScreens([
  popup(FishInviteFriendCmd, FishGameTeamInviteFriendViewMediator, () => new InviteFriendView()),
  popup(
    FishInviteListCmd,
    FishGameBeInviteViewMediator,
    () => new InvitationView('釣魚大賽-釣術比拼', GameData.contestData),
  ),
  popup(FishTeamListCmd, FishTeamListViewMediator, () => new FishTeamListView()),
]);
