import {
  GuMuBornAcceptCmd,
  GuMuBornAwardPreCmd,
  GuMuBornInfoCmd,
  GuMuFriendCmd,
  GuMuInvitedCmd,
} from '@/modules/major/commands';
import { popup, registerScreens } from '@/view';
import { GuMuBornAcceptView } from './GuMuBornAcceptView';
import { GuMuBornAcceptViewMediator } from './GuMuBornAcceptViewMediator';
import { GuMuBornAwardPreView } from './GuMuBornAwardPreView';
import { GuMuBornAwardPreViewMediator } from './GuMuBornAwardPreViewMediator';
import { GuMuBornInfoView } from './GuMuBornInfoView';
import { GuMuBornInfoViewMediator } from './GuMuBornInfoViewMediator';
import { GuMuFriendViewMediator, GuMuInvitedViewMediator } from './partnerMediators';
import { GuMuFriendView, GuMuInvitedView } from './partners';

registerScreens([
  popup(GuMuBornInfoCmd, GuMuBornInfoViewMediator, () => new GuMuBornInfoView()),
  popup(GuMuBornAcceptCmd, GuMuBornAcceptViewMediator, (info) => new GuMuBornAcceptView(info)),
  popup(GuMuBornAwardPreCmd, GuMuBornAwardPreViewMediator, (level) => new GuMuBornAwardPreView(level)),
  popup(GuMuFriendCmd, GuMuFriendViewMediator, () => new GuMuFriendView()),
  popup(GuMuInvitedCmd, GuMuInvitedViewMediator, () => new GuMuInvitedView()),
]);
