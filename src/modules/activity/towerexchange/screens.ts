import { popup, registerScreens } from '@/view';
import { TowerExchangeCmd } from '../commands';
import { TowerExchangeView } from './TowerExchangeView';
import { TowerExchangeViewMediator } from './TowerExchangeViewMediator';

registerScreens([popup(TowerExchangeCmd, TowerExchangeViewMediator, () => new TowerExchangeView())]);
