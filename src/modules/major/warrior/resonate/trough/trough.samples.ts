/*
 * Lists named samples of the platform and its popups, each with the steps that lead to the wanted
 * state. `inUse` is the shared preparation, which most of them extend by a tap of their own.
 */
import { WarriorView } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { ask, changeHero } from '../../../../../../test/heroes';
import type { Sample, Samples } from '../../../../../../test/sample';
import { ResonateCmd } from '../../../commands';

const open: Sample['open'] = (game) =>
  game.open(ResonateCmd, GameData.featureData.getFeature(FeatureId.RESONANCE_TROUGH));

/** Two slots are taken, one waits, one is free. */
const inUse = [
  ask(
    ['openResonateTrough'],
    ['unlockTrough', 2],
    ['unlockTrough', 3],
    ['unlockTrough', 4],
    ['addTroughWarrior', 1, 225],
    ['addTroughWarrior', 2, 201],
    ['addTroughWarrior', 3, 211],
    ['downResonateTrough', 3],
  ),
  14_000,
];

const gifted: Sample['setUp'] = (game) => {
  // Gives these five heroes talent level 9 before the sample opens.
  for (const id of [101, 221, 223, 216, 213]) changeHero(id, { talentLevel: 9 })(game);
};

/**
 * Names such as `trough2` are those the cells take from their `templateId`. After `inUse`, slots 1
 * and 2 are taken, 3 waits and 4 is free.
 */
export default {
  asleep: { open },
  slots: { open, taps: inUse, heavy: true },
  pick: { open, taps: [...inUse, 'trough4', (game) => game.tap(game.all(WarriorView).at(-1)!)] },
  clear: { setUp: gifted, open, taps: [...inUse, 'trough2'] },
  cooling: { open, taps: [...inUse, 'trough3'] },
  cooled: { open, taps: [...inUse, 'trough3', '確定'] },
} satisfies Samples;
