import { popup, registerScreens } from '@/view';
import { FightResultCmd } from '../commands';
import { FightResultViewMediator } from './FightResultViewMediator';
import { createResultView } from './resultScreens';

registerScreens([popup(FightResultCmd, FightResultViewMediator, createResultView)]);
