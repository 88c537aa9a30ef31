import { byHand, registerScreens } from '@/view';
import { DialogueCmd } from '../commands';
import { talks } from './talks';

// People take their turns to speak.
registerScreens([byHand(DialogueCmd, (command) => talks.start(command))]);
