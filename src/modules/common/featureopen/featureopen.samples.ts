/*
 * Opens the announcement with one sign and with two. The ids are looked up when a sample runs, not
 * when the table is built.
 */
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { FeatureOpenCmd } from '../commands';

const announce =
  (...ids: number[]) =>
  () =>
    FeatureOpenCmd.start(ids.map((id) => GameData.featureData.getFeature(id)));

export default {
  rank: { open: announce(8004) },
  two: { open: announce(19001, 7002) },
} satisfies Samples;
