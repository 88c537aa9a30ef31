import { popup, registerScreens } from '@/view';
import { TrialPointCmd } from '../../commands';
import { TrialPointView } from './TrialPointView';
import { TrialPointViewMediator } from './TrialPointViewMediator';

registerScreens([popup(TrialPointCmd, TrialPointViewMediator, (feature) => new TrialPointView(feature))]);
