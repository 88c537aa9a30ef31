import { page, registerScreens } from '@/view';
import { FestivalGoldenEggView } from './FestivalGoldenEggView';
import { FestivalGoldenEggViewMediator } from './FestivalGoldenEggViewMediator';

registerScreens([page(501813, () => new FestivalGoldenEggViewMediator(new FestivalGoldenEggView()))]);
