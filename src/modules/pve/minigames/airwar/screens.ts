import { popup, registerScreens } from '@/view';
import { AirWarCmd } from '../../commands';
import { AirWarView } from './AirWarView';
import { AirWarViewMediator } from './AirWarViewMediator';

registerScreens([popup(AirWarCmd, AirWarViewMediator, (pointId) => new AirWarView({ pointId }))]);
