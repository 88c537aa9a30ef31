import { lowPopup, registerScreens } from '@/view';
import { DramaCmd } from '../commands';
import { DramaView } from './DramaView';
import { DramaViewMediator } from './DramaViewMediator';

registerScreens([lowPopup(DramaCmd, DramaViewMediator, (context) => new DramaView(context))]);
