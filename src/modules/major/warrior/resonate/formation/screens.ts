/*
 * Registers the formation popup, whose view is built from the resonance given with the command.
 */
import { popup, registerScreens } from '@/view';
import { ResonateFormationCmd } from '../../../commands';
import { ResonateFormationView } from './ResonateFormationView';
import { ResonateFormationViewMediator } from './ResonateFormationViewMediator';

registerScreens([
  popup(ResonateFormationCmd, ResonateFormationViewMediator, (resonate) => new ResonateFormationView(resonate)),
]);
