import { page, popup, registerScreens } from '@/view';
import { TeamSkillInfoCmd, TeamSkillNextLevelCmd } from '../../commands';
import { TeamSkillInfoView } from './TeamSkillInfoView';
import { TeamSkillInfoViewMediator } from './TeamSkillInfoViewMediator';
import { TeamSkillNextLevelView } from './TeamSkillNextLevelView';
import { TeamSkillNextLevelViewMediator } from './TeamSkillNextLevelViewMediator';
import { TeamSkillView } from './TeamSkillView';
import { TeamSkillViewMediator } from './TeamSkillViewMediator';

registerScreens([
  page(100303, () => new TeamSkillViewMediator(new TeamSkillView())),
  popup(TeamSkillInfoCmd, TeamSkillInfoViewMediator, (context) => new TeamSkillInfoView(context)),
  popup(TeamSkillNextLevelCmd, TeamSkillNextLevelViewMediator, (skill) => new TeamSkillNextLevelView(skill)),
]);
