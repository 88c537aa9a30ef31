/*
 * Ties two feature ids to the commands they start, the first with the leading id of its subtype.
 */
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { idsOf } from '@/model/meta/quests/idsOf';
import { DreamInfoPreviewCmd, QuestsDreamInfoCmd } from '../commands';

export const features: FeatureTable = {
  100102: (_feature, subType) => QuestsDreamInfoCmd.start(idsOf(subType)[0]),
  100105: () => DreamInfoPreviewCmd.start(),
};
