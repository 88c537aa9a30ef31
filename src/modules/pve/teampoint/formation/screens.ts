/*
 * Ties the formation command to a popup made of its mediator and a view that the factory builds.
 */
import { popup, registerScreens } from '@/view';
import { TeamPointFormationCmd } from '../../commands';
import { TeamPointFightFormationView } from './TeamPointFightFormationView';
import { TeamPointFightFormationViewMediator } from './TeamPointFightFormationViewMediator';

registerScreens([
  popup(TeamPointFormationCmd, TeamPointFightFormationViewMediator, () => new TeamPointFightFormationView()),
]);
