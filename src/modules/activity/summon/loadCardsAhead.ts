import { loadScreenAhead } from '@/view';
import { WarriorLotteryResultCmd } from '../commands';

/** Whoever may draw on a screen has the cards by then. */
export const loadCardsAhead = () => loadScreenAhead(new WarriorLotteryResultCmd());
