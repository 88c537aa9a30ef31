import { popup, registerScreens } from '@/view';
import { PrePuzzleCmd, PuzzleCmd } from '../../commands';
import { PrePuzzleView } from './PrePuzzleView';
import { PrePuzzleViewMediator } from './PrePuzzleViewMediator';
import { PuzzleView } from './PuzzleView';
import { PuzzleViewMediator } from './PuzzleViewMediator';

registerScreens([
  popup(PuzzleCmd, PuzzleViewMediator, (context) => new PuzzleView(context)),
  popup(PrePuzzleCmd, PrePuzzleViewMediator, (pointId) => new PrePuzzleView(pointId)),
]);
