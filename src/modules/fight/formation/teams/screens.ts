/*
 * Ties the two commands for the line-up before a fight to their popups. Here the command hands
 * over a fight record, not a formation type, and the view is built on it. Registration happens
 * when the module is imported.
 */
import { popup, registerScreens } from '@/view';
import { ArenaFightFormationCmd, ResonateArenaFightFormationCmd } from '../../commands';
import { ArenaFightFormationView } from './ArenaFightFormationView';
import { ArenaFightFormationViewMediator } from './ArenaFightFormationViewMediator';
import { ResonateArenaFightFormationView } from './ResonateArenaFightFormationView';
import { ResonateArenaFightFormationViewMediator } from './ResonateArenaFightFormationViewMediator';

registerScreens([
  popup(ArenaFightFormationCmd, ArenaFightFormationViewMediator, (record) => new ArenaFightFormationView(record)),
  popup(
    ResonateArenaFightFormationCmd,
    ResonateArenaFightFormationViewMediator,
    (record) => new ResonateArenaFightFormationView(record),
  ),
]);
