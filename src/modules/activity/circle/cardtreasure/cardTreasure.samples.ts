/*
 * Sets up the states of the card tower that can be shown as samples. Each opens the tower and then
 * works through its taps: names are tapped, numbers are waits in milliseconds, and functions are
 * run.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { CardTreasureService } from '@/model/service/activity/draw/CardTreasureService';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { CircleActivityCmd } from '../../commands';
import { CardTreasureView } from './CardTreasureView';

const open = () => CircleActivityCmd.start(GameData.featureData.getFeature(FeatureId.CARD_TREASURE));
/**
 * Goes straight to the service, so these samples don't pass through the prize window.
 */
const choose = () => Facade.getService(CardTreasureService).changeCardTreasurePrize(11);
/** Until the cards have been shuffled and dealt. */
const DEALT = 3500;

/**
 * Starts full, so the first call shuffles at once.
 */
let passed = DEALT;

/** Shuffles again and again. */
function keepShuffling(game: Game, ms: number) {
  passed += ms;
  // With steps of 16 ms the next shuffle comes after 219 calls, at 3504 ms.
  if (passed < DEALT) return;
  passed = 0;
  const [view] = game.all(CardTreasureView);
  // Without a prize draw lays the cards face up. startFloor turns each to its other side, so they
  // must lie that way first.
  GameData.cardTreasureData.treasurePrize = null;
  view.draw();
  view.startFloor();
}

/**
 * The waits of 700 between cards let a turn end, since a tap during it is ignored.
 */
export default {
  preview: { open },
  choice: { open, taps: ['card3'] },
  gathering: { open, taps: [choose, 900] },
  dealing: { open, taps: [choose, 2200] },
  shuffles: { open, heavy: keepShuffling },
  dealt: { open, taps: [choose, DEALT] },
  turned: { open, taps: [choose, DEALT, 'card4', 700, 'card11', 700, 'card13', 700] },
  prize: { switches: ['下一張翻到大獎'], open, taps: [choose, DEALT, 'card9', 700] },
  won: { switches: ['下一張翻到大獎'], open, taps: [choose, DEALT, 'card9', 4000] },
  next: {
    switches: ['下一張翻到大獎'],
    open,
    taps: [choose, DEALT, 'card9', 4000, (game) => game.tapAt(360, 100), 800, 'nextBtn', 3000],
  },
  top: { switches: ['翻樓到頂層'], open },
  gifts: { open, taps: ['feature3100810'] },
} satisfies Samples;
