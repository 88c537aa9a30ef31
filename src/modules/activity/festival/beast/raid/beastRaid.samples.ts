/*
 * Names states of the raid's screens, each with a way in and the taps that lead on from there.
 */
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../../test/sample';
import { MonsterCmd } from '../../../commands';

/**
 * Returns a function, so the feature is looked up on opening, not at import.
 */
const open = (id: number) => () => MonsterCmd.start(GameData.featureData.getFeature(id));

export default {
  beast: { from: 'scene', taps: ['feature5022'] },
  hit: { open: open(502201), taps: ['tenBtn', 900] },
  taken: { open: open(502201), taps: ['stop6'] },
  quests: { open: open(502202) },
  packs: { open: open(502203) },
  exchange: { open: open(502204) },
  exchanged: { open: open(502204), taps: ['15'] },
} satisfies Samples;
