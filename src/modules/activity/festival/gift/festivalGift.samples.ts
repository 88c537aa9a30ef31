/*
 * Lists sample states of the two pack pages, 501803 and 501815; `packs` is reached by taps from
 * the scene, the others open their page directly.
 */
import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const packs = () => FestivalCmd.start(501803);
const weapons = () => FestivalCmd.start(501815);

export default {
  packs: { from: 'scene', taps: ['feature5018', 'feature501803'] },
  bought: { open: packs, taps: ['免費'] },
  question: { open: packs, taps: ['80'] },
  weapons: { open: weapons },
  owned: { open: weapons, taps: ['長纓寶匣', 'buyBtn'] },
  forFlowers: { open: weapons, taps: ['leftBtn', 'buyBtn'] },
} satisfies Samples;
