import { page, registerScreens } from '@/view';
import { FestivalSevenLoginView, FestivalSevenLoginViewMediator } from './sevenLogin';
import { FestivalThreeLoginView, FestivalThreeLoginViewMediator } from './threeLogin';

registerScreens([
  page(501801, () => new FestivalSevenLoginViewMediator(new FestivalSevenLoginView())),
  page(501814, () => new FestivalThreeLoginViewMediator(new FestivalThreeLoginView())),
]);
