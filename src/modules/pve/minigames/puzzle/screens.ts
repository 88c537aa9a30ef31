import { popup, registerScreens } from '@/view';
import { PuzzleCmd } from '../../commands';
import { PuzzleView } from './PuzzleView';
import { PuzzleViewMediator } from './PuzzleViewMediator';

registerScreens([popup(PuzzleCmd, PuzzleViewMediator, (context) => new PuzzleView(context))]);
