import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { SettingCmd } from '../commands';
export const GIFT_CODE = 900103;
export const UNSTUCK = 900104;

export const features: FeatureTable = {
  9001: () => SettingCmd.start(),
};

/** The other children of the settings are buttons, and open no page. */
export const getDecorationFeatures = (): Feature[] =>
  GameData.featureData
    .getFeature(FeatureId.SETTINGS)
    .openChildren.filter(({ id }) => id === FeatureId.AVATARS || id === FeatureId.AVATAR_FRAMES);
