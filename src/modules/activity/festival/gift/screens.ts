import { page, registerScreens } from '@/view';
import { FestivalGiftView } from './FestivalGiftView';
import { FestivalGiftViewMediator } from './FestivalGiftViewMediator';
import { FestivalSpecialGiftView } from './FestivalSpecialGiftView';
import { FestivalSpecialGiftViewMediator } from './FestivalSpecialGiftViewMediator';

registerScreens([
  page(501803, () => new FestivalGiftViewMediator(new FestivalGiftView())),
  page(501815, () => new FestivalSpecialGiftViewMediator(new FestivalSpecialGiftView())),
]);
