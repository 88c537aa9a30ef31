/*
 * Ties the two commands for editing kept teams to their popups: the formation type with which a
 * command starts goes to the constructor of its view. The call stands at the top level, so
 * importing the module registers both.
 */
import { popup, registerScreens } from '@/view';
import { ArenaFormationCmd, ResonateArenaFormationCmd } from '../../../commands';
import { ArenaFormationView } from './ArenaFormationView';
import { ArenaFormationViewMediator } from './ArenaFormationViewMediator';
import { ResonateArenaFormationView } from './ResonateArenaFormationView';
import { ResonateArenaFormationViewMediator } from './ResonateArenaFormationViewMediator';

registerScreens([
  popup(ArenaFormationCmd, ArenaFormationViewMediator, (type) => new ArenaFormationView(type)),
  popup(ResonateArenaFormationCmd, ResonateArenaFormationViewMediator, (type) => new ResonateArenaFormationView(type)),
]);
