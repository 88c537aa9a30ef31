/*
 * Sample screens of the formation: an empty one reached from the resonance, one with forms placed,
 * and one for a new account.
 */
import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../../test/sample';
import { ResonateCmd, ResonateFormationCmd } from '../../../commands';

/**
 * Looks the resonance up when the sample opens, so it reads the data of the running game.
 */
const formation =
  (type: number): Sample['open'] =>
  (game) =>
    game.open(ResonateFormationCmd, GameData.resonateData.getResonateByType(type)!);

export default {
  empty: { open: ResonateCmd, taps: ['resonate2'] },
  placed: { open: formation(1), taps: ['form10101', 'form22501', 'detailBtn'] },
  nobody: { account: 'new', open: formation(3) },
} satisfies Samples;
