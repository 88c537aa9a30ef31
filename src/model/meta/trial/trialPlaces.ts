import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';

/** The tabs of the map: the trials of the player's own server, and those across servers. */
export const TRIAL_TYPES = [
  { type: 1, name: '歷練' },
  { type: 2, name: '跨服' },
];

export interface TrialPlace {
  type: number;
  /** Where it stands on its tab, from 1 at the top. */
  slot: number;
  /** The area activity whose beginning it counts down to. */
  activity?: number;
}

/** By feature. The two arenas share a slot, and never show together. */
export const TRIAL_PLACES: Readonly<Record<number, TrialPlace | undefined>> = {
  [FeatureId.ARENA]: { type: 1, slot: 1 },
  [FeatureId.AREA_ARENA]: { type: 1, slot: 1 },
  10050102: { type: 1, slot: 2 },
  10050103: { type: 1, slot: 3 },
  10050107: { type: 1, slot: 4 },
  10050106: { type: 1, slot: 5 },
  21001: { type: 2, slot: 1, activity: AreaActivityId.DRAGON },
  13001: { type: 2, slot: 2, activity: AreaActivityId.AREA_BATTLE },
  10050108: { type: 2, slot: 3, activity: AreaActivityId.YAMA },
};
