/*
 * Sample screens of the resonance: its level, the lit elements, an upgrade, a risen level and the
 * rules. For the lit one, each form is put on position 1 of the resonance with its number, so
 * 10101 goes to 1 and 21601 to 2.
 */
import { ask } from '../../../../../test/heroes';
import type { Samples } from '../../../../../test/sample';
import { ResonateCmd } from '../../commands';

/** A form of each element stands in its resonance. */
const lightAll = ask(
  ...[10101, 21601, 22101, 21201, 22301].map((form, i) => ['changeResonateFormation', i + 1, 1, form] as const),
);

export default {
  level: { open: ResonateCmd },
  lit: { switches: [['共鳴等級', '20']], open: ResonateCmd, taps: [lightAll, 12_000], heavy: true },
  unlocked: { open: ResonateCmd, taps: ['upgradeBtn', 1500] },
  risen: { switches: [['共鳴等級', '10']], taps: [1500] },
  rule: { open: ResonateCmd, taps: ['ruleBtn'] },
} satisfies Samples;
