import { popup, registerScreens } from '@/view';
import { PvePlaceCmd } from '../commands';
import { PvePlaceView } from './PvePlaceView';
import { PvePlaceViewMediator } from './PvePlaceViewMediator';

registerScreens([popup(PvePlaceCmd, PvePlaceViewMediator, (place) => new PvePlaceView(place || null))]);
