/*
 * Registers the two pack pages: 501803 runs on the common PackViewMediator, 501815 has a view and
 * a mediator of its own.
 */
import { page, registerScreens } from '@/view';
import { PackViewMediator } from '../PackViewMediator';
import { FestivalGiftView } from './FestivalGiftView';
import { FestivalSpecialGiftView } from './FestivalSpecialGiftView';
import { FestivalSpecialGiftViewMediator } from './FestivalSpecialGiftViewMediator';

registerScreens([
  page(501803, () => new PackViewMediator(new FestivalGiftView())),
  page(501815, () => new FestivalSpecialGiftViewMediator(new FestivalSpecialGiftView())),
]);
