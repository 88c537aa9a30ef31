import { popup, registerScreens } from '@/view';
import { InnTakeoutCmd } from '../../commands';
import { InnTakeoutView } from './InnTakeoutView';
import { InnTakeoutViewMediator } from './InnTakeoutViewMediator';

registerScreens([popup(InnTakeoutCmd, InnTakeoutViewMediator, () => new InnTakeoutView())]);
