import { popup, registerScreens } from '@/view';
import { ArenaFormationCmd } from '../../../commands';
import { ArenaFormationView } from './ArenaFormationView';
import { ArenaFormationViewMediator } from './ArenaFormationViewMediator';

registerScreens([popup(ArenaFormationCmd, ArenaFormationViewMediator, (type) => new ArenaFormationView(type))]);
