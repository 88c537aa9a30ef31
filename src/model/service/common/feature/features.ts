import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { features as activity } from '@/modules/activity/commands';
import { features as clan } from '@/modules/clan/commands';
import { features as common } from '@/modules/common/commands';
import { features as major } from '@/modules/major/commands';
import { features as pve } from '@/modules/pve/commands';

/** How each feature is opened. The entries stand in the modules' tables of commands. */
export const features: FeatureTable = { ...common, ...major, ...pve, ...clan, ...activity };
