import { popup, registerScreens } from '@/view';
import { FairySoundCmd } from '../commands';
import { FairySoundView } from './FairySoundView';
import { FairySoundViewMediator } from './FairySoundViewMediator';

registerScreens([popup(FairySoundCmd, FairySoundViewMediator, () => new FairySoundView())]);
