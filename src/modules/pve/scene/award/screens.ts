import { popup, registerScreens } from '@/view';
import { PveSceneAwardCmd } from '../../commands';
import { PveSceneAwardView } from './PveSceneAwardView';
import { PveSceneAwardViewMediator } from './PveSceneAwardViewMediator';

registerScreens([popup(PveSceneAwardCmd, PveSceneAwardViewMediator, () => new PveSceneAwardView())]);
