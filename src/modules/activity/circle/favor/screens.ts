import { page, registerScreens } from '@/view';
import { CircleFavorView } from './CircleFavorView';
import { CircleFavorViewMediator } from './CircleFavorViewMediator';

registerScreens([page(3100814, () => new CircleFavorViewMediator(new CircleFavorView()))]);
