/*
 * Registers both flights on import, each command with its mediator and a new view for the point:
 * one in play, one before the login.
 */
import { popup, registerScreens } from '@/view';
import { AirWarCmd, PreAirWarCmd } from '../../commands';
import { AirWarView } from './AirWarView';
import { AirWarViewMediator } from './AirWarViewMediator';
import { PreAirWarView } from './PreAirWarView';
import { PreAirWarViewMediator } from './PreAirWarViewMediator';

registerScreens([
  popup(AirWarCmd, AirWarViewMediator, (pointId) => new AirWarView({ pointId })),
  popup(PreAirWarCmd, PreAirWarViewMediator, (pointId) => new PreAirWarView({ pointId })),
]);
