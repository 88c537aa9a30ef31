import { registerScreens } from '@/view';
import { DebugFormationCmd } from '../commands';
import { developers } from '../developers';
import { DebugFormationView } from './DebugFormationView';
import { DebugFormationViewMediator } from './DebugFormationViewMediator';

registerScreens([developers(DebugFormationCmd, DebugFormationViewMediator, () => new DebugFormationView())]);
