import { popup, registerScreens } from '@/view';
import { FestivalCmd } from '../commands';
import { FestivalView } from './FestivalView';
import { FestivalViewMediator } from './FestivalViewMediator';

registerScreens([popup(FestivalCmd, FestivalViewMediator, (first) => new FestivalView(first))]);
