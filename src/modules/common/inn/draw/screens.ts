import { popup, registerScreens } from '@/view';
import { InnDrawCmd } from '../../commands';
import { InnDrawView } from './InnDrawView';
import { InnDrawViewMediator } from './InnDrawViewMediator';

registerScreens([popup(InnDrawCmd, InnDrawViewMediator, () => new InnDrawView())]);
