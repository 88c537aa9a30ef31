/*
 * Describes four ways through the team work screens, each starting at feature 3100813 and going on
 * by taps.
 */
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../test/sample';
import { CircleActivityCmd } from '../../commands';

/**
 * The feature is looked up when a sample opens, not on import.
 */
const open = () => CircleActivityCmd.start(GameData.featureData.getFeature(3100813));

export default {
  awards: { open },
  cheaper: { switches: [['居民購買同心獎勵', '90']], open, taps: ['靈玉'] },
  bought: { open, taps: ['20', '確定'] },
  packs: { open, taps: ['shopBtn'] },
} satisfies Samples;
