import { notBuilt } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TabContext } from '@/model/meta/TabContext';
import { AchieveCmd, AchieveHideAwardCmd, AchieveQuestsCmd } from '../commands';

/** It hangs among the lists, but is a screen of its own. */
const MUSIC = 180010105;

const openTabs = (feature: Feature, context?: unknown) =>
  AchieveQuestsCmd.start(context instanceof TabContext ? context : new TabContext(feature));

export const features: FeatureTable = {
  8005: openTabs,
  18001: () => AchieveCmd.start(),
  1800101: (feature, context) => (feature.id === MUSIC ? notBuilt('the music collection') : openTabs(feature, context)),
  1800101041: () => AchieveHideAwardCmd.start(),
};
