/*
 * Registers the tower, its gifts and the choice of a prize, each with its mediator.
 */
import { page, popup, registerScreens } from '@/view';
import { CardTreasurePrizeCmd } from '../../commands';
import { CardTreasureGiftView } from './CardTreasureGiftView';
import { CardTreasureGiftViewMediator } from './CardTreasureGiftViewMediator';
import { CardTreasurePrizeView } from './CardTreasurePrizeView';
import { CardTreasurePrizeViewMediator } from './CardTreasurePrizeViewMediator';
import { CardTreasureView } from './CardTreasureView';
import { CardTreasureViewMediator } from './CardTreasureViewMediator';

// The views are built inside functions, not at load. The prize view reads GameData in its
// constructor, so it must be built when it opens.
registerScreens([
  page(3100810, () => new CardTreasureGiftViewMediator(new CardTreasureGiftView())),
  page(3100811, () => new CardTreasureViewMediator(new CardTreasureView())),
  popup(CardTreasurePrizeCmd, CardTreasurePrizeViewMediator, () => new CardTreasurePrizeView()),
]);
