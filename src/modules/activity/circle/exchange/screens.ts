/*
 * Ties the exchange's page to its feature, and builds view and mediator on demand.
 */
import { page, registerScreens } from '@/view';
import { CircleExchangeView } from './CircleExchangeView';
import { CircleExchangeViewMediator } from './CircleExchangeViewMediator';

registerScreens([page(3100806, () => new CircleExchangeViewMediator(new CircleExchangeView()))]);
