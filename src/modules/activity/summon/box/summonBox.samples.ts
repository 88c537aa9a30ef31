/*
 * Names the states of the box screens to sample, each with a way to open it and the taps that lead
 * there in order.
 */
import type { Samples } from '../../../../../test/sample';
import { drawBox, openBox } from '../../../../../test/summon';

export default {
  box: { open: openBox, taps: [3000], heavy: true },
  noPlans: { open: openBox, taps: ['resultBtn'] },
  save: { open: drawBox, taps: ['saveBtn'] },
  saved: { open: drawBox, taps: ['saveBtn', 'save1'] },
  choose: { open: drawBox, taps: ['saveBtn', 'save2', 'closeBtn', 'selectBtn'] },
  confirm: { open: drawBox, taps: ['selectBtn', 'select0'] },
} satisfies Samples;
