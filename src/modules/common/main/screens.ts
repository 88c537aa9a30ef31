import { popup, registerScreens } from '@/view';
import { MainCmd } from '../commands';
import { MainView } from './MainView';
import { MainViewMediator } from './MainViewMediator';

registerScreens([popup(MainCmd, MainViewMediator, () => new MainView())]);
