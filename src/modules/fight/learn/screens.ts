import { popup, registerScreens } from '@/view';
import { FightSkillLearnCmd } from '../commands';
import { FightSkillLearnView } from './FightSkillLearnView';
import { FightSkillLearnViewMediator } from './FightSkillLearnViewMediator';

registerScreens([
  popup(FightSkillLearnCmd, FightSkillLearnViewMediator, (context) => new FightSkillLearnView(context)),
]);
