import { popup, registerScreens } from '@/view';
import { RankClanTypeCmd, RankCmd, RankGoalCmd, RankTypeCmd } from '../commands';
import { RankClanTypeView } from './RankClanTypeView';
import { RankClanTypeViewMediator } from './RankClanTypeViewMediator';
import { RankGoalView } from './RankGoalView';
import { RankGoalViewMediator } from './RankGoalViewMediator';
import { RankTypeView } from './RankTypeView';
import { RankTypeViewMediator } from './RankTypeViewMediator';
import { RankView } from './RankView';
import { RankViewMediator } from './RankViewMediator';

registerScreens([
  popup(RankClanTypeCmd, RankClanTypeViewMediator, () => new RankClanTypeView(true)),
  popup(RankCmd, RankViewMediator, () => new RankView()),
  popup(RankGoalCmd, RankGoalViewMediator, (type) => new RankGoalView(type)),
  popup(RankTypeCmd, RankTypeViewMediator, (type) => new RankTypeView(type)),
]);
