import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { SettingCmd } from '../commands';

/** The settings, and what belongs to them. */
export const SETTINGS = 9001;
export const HEADS = 900101;
export const FRAMES = 900102;
export const GIFT_CODE = 900103;
export const UNSTUCK = 900104;

export const features: FeatureTable = {
  9001: () => SettingCmd.start(),
};

/** The other children of the settings are buttons, and open no page. */
export const getDecorationFeatures = (): Feature[] =>
  GameData.featureData.getFeature(SETTINGS).openChildren.filter(({ id }) => id === HEADS || id === FRAMES);
