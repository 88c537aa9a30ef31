import { popup, registerScreens } from '@/view';
import { ContestFlipCmd, ContestOneTouchCmd, ContestPuzzleCmd } from '../../commands';
import { ContestFlipView } from './ContestFlipView';
import { ContestFlipViewMediator } from './ContestFlipViewMediator';
import { ContestOneTouchView } from './ContestOneTouchView';
import { ContestOneTouchViewMediator } from './ContestOneTouchViewMediator';
import { ContestPuzzleView } from './ContestPuzzleView';
import { ContestPuzzleViewMediator } from './ContestPuzzleViewMediator';

registerScreens([
  popup(ContestFlipCmd, ContestFlipViewMediator, () => new ContestFlipView()),
  popup(ContestOneTouchCmd, ContestOneTouchViewMediator, () => new ContestOneTouchView()),
  popup(ContestPuzzleCmd, ContestPuzzleViewMediator, () => new ContestPuzzleView()),
]);
