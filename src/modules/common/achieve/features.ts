/*
 * Maps feature ids to the commands that open their screens.
 */
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TabContext } from '@/model/meta/TabContext';
import { AchieveCmd, AchieveHideAwardCmd, AchieveQuestsCmd } from '../commands';

/**
 * A TabContext handed in by the caller is kept, so it can choose the tab; anything else is
 * replaced by one made from the feature itself.
 */
const openTabs = (feature: Feature, context?: unknown) =>
  AchieveQuestsCmd.start(context instanceof TabContext ? context : new TabContext(feature));

export const features: FeatureTable = {
  8005: openTabs,
  18001: () => AchieveCmd.start(),
  1800101: openTabs,
  1800101041: () => AchieveHideAwardCmd.start(),
};
