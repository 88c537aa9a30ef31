import { InvitationView, InviteFriendView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { popup, registerScreens } from '@/view';
import {
  ApexAccusePromptCmd,
  ApexApplyListCmd,
  ApexBeInviteCmd,
  ApexChangeLimitCmd,
  ApexCreateCmd,
  ApexInviteFriendCmd,
  ApexSearchCmd,
  ApexTeamListCmd,
} from '../../../commands';
import { ApexAccusePromptView } from './ApexAccusePromptView';
import { ApexAccusePromptViewMediator } from './ApexAccusePromptViewMediator';
import { ApexApplyListView } from './ApexApplyListView';
import { ApexApplyListViewMediator } from './ApexApplyListViewMediator';
import { ApexBeInviteViewMediator } from './ApexBeInviteViewMediator';
import { ApexChangeLimitView } from './ApexChangeLimitView';
import { ApexChangeLimitViewMediator } from './ApexChangeLimitViewMediator';
import { ApexCreateView } from './ApexCreateView';
import { ApexCreateViewMediator } from './ApexCreateViewMediator';
import { ApexInviteFriendViewMediator } from './ApexInviteFriendViewMediator';
import { ApexSearchView } from './ApexSearchView';
import { ApexSearchViewMediator } from './ApexSearchViewMediator';
import { ApexTeamListView } from './ApexTeamListView';
import { ApexTeamListViewMediator } from './ApexTeamListViewMediator';

registerScreens([
  popup(ApexAccusePromptCmd, ApexAccusePromptViewMediator, (wish) => new ApexAccusePromptView(wish)),
  popup(ApexApplyListCmd, ApexApplyListViewMediator, () => new ApexApplyListView()),
  popup(ApexBeInviteCmd, ApexBeInviteViewMediator, () => new InvitationView('三才縱橫', GameData.apexData)),
  popup(ApexChangeLimitCmd, ApexChangeLimitViewMediator, () => new ApexChangeLimitView(true)),
  popup(ApexCreateCmd, ApexCreateViewMediator, () => new ApexCreateView(true)),
  popup(ApexInviteFriendCmd, ApexInviteFriendViewMediator, () => new InviteFriendView()),
  popup(ApexSearchCmd, ApexSearchViewMediator, () => new ApexSearchView(true)),
  popup(ApexTeamListCmd, ApexTeamListViewMediator, () => new ApexTeamListView(true)),
]);
