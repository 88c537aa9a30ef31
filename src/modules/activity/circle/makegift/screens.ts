import { page, registerScreens } from '@/view';
import { CircleMakeGiftView } from './CircleMakeGiftView';
import { CircleMakeGiftViewMediator } from './CircleMakeGiftViewMediator';

registerScreens([page(3100812, () => new CircleMakeGiftViewMediator(new CircleMakeGiftView()))]);
