/*
 * Registers the popups of the team stages, each as a command with its mediator and a factory for
 * its view. The main one is guarded: its command runs a check first, and the popup comes only when
 * that check calls `open`. The others are registered without such a check.
 */
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { TeamPointActiveCmd, TeamPointCmd, TeamPointInviteCmd, TeamPointJoinCmd } from '../commands';
import { TeamPointActiveView } from './TeamPointActiveView';
import { TeamPointActiveViewMediator } from './TeamPointActiveViewMediator';
import { TeamPointBeInviteView } from './TeamPointBeInviteView';
import { TeamPointBeInviteViewMediator } from './TeamPointBeInviteViewMediator';
import { TeamPointJoinView } from './TeamPointJoinView';
import { TeamPointJoinViewMediator } from './TeamPointJoinViewMediator';
import { TeamPointView } from './TeamPointView';
import { TeamPointViewMediator } from './TeamPointViewMediator';

registerScreens([
  guarded(
    (_, open) => {
      // An activity that isn't found counts as one that isn't running: `?.` gives undefined, so
      // the alert is shown.
      if (GameData.areaActivityData.getAreaActivity(AreaActivityId.TEAM_POINT)?.isRunning()) open();
      else TipsView.showAlert('活動未開啟');
    },
    popup(TeamPointCmd, TeamPointViewMediator, () => new TeamPointView()),
  ),
  popup(TeamPointJoinCmd, TeamPointJoinViewMediator, () => new TeamPointJoinView()),
  popup(TeamPointInviteCmd, TeamPointBeInviteViewMediator, () => new TeamPointBeInviteView()),
  popup(TeamPointActiveCmd, TeamPointActiveViewMediator, (context) => new TeamPointActiveView(context)),
]);
