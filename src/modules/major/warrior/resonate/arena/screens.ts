/*
 * Registers the tower as a page and its team popup under a command. The page's factory returns a
 * mediator that already holds its view, while the popup takes the mediator class and builds its
 * view from the command's template id.
 */
import { page, popup, registerScreens } from '@/view';
import { ResonateTeamCmd } from '../../../commands';
import { ResonateArenaView } from './ResonateArenaView';
import { ResonateArenaViewMediator } from './ResonateArenaViewMediator';
import { ResonateTeamView } from './ResonateTeamView';
import { ResonateTeamViewMediator } from './ResonateTeamViewMediator';

registerScreens([
  page(10030702, () => new ResonateArenaViewMediator(new ResonateArenaView())),
  popup(ResonateTeamCmd, ResonateTeamViewMediator, (templateId) => new ResonateTeamView(templateId)),
]);
