import { popup, registerScreens } from '@/view';
import { FortuneCatCmd } from '../commands';
import { FortuneCatView } from './FortuneCatView';
import { FortuneCatViewMediator } from './FortuneCatViewMediator';

registerScreens([popup(FortuneCatCmd, FortuneCatViewMediator, () => new FortuneCatView(true))]);
