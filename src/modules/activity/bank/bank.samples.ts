import type { Sample, Samples } from '../../../../test/sample';
import { BankCmd } from '../commands';

const open: Sample = { from: 'scene', taps: ['feature24001'] };
const bought = (id: number): Sample => ({ switches: [['買下商品', String(id)]], open: BankCmd });

export default {
  tiers: open,
  question: { ...open, taps: ['feature24001', '290NT$'] },
  classic: bought(8101),
  honour: { ...bought(8102), taps: ['領取', 3000] },
} satisfies Samples;
