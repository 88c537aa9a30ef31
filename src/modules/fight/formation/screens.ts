import { popup, registerScreens } from '@/view';
import { FightFormationCmd, SharpPlusFightFormationCmd } from '../commands';
import { FightFormationViewMediator } from './FightFormationViewMediator';
import { createFormationView } from './formationViews';

registerScreens([
  popup(FightFormationCmd, FightFormationViewMediator, createFormationView),
  popup(SharpPlusFightFormationCmd, FightFormationViewMediator, createFormationView),
]);
