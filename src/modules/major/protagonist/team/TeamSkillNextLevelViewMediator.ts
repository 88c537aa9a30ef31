import { AbstractPopupMediator } from '@/view';
import type { TeamSkillNextLevelView } from './TeamSkillNextLevelView';

export class TeamSkillNextLevelViewMediator extends AbstractPopupMediator<TeamSkillNextLevelView> {
  override hideNavigator = false;
}
