import { FeatureId } from '@/conf/feature/FeatureId';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { WarriorWeaponBaseCmd } from '../../commands';
export const WEAPON_BAG = 1004010703;
export const WEAPON_RESOLVE = 1004010705;

const openTab = ({ id }: { id: number }) => WarriorWeaponBaseCmd.start(id);

export const features: FeatureTable = {
  [FeatureId.WEAPON_FORGE]: openTab,
  [WEAPON_BAG]: openTab,
  [FeatureId.WEAPON_HANDBOOK]: openTab,
  [WEAPON_RESOLVE]: openTab,
  [FeatureId.WEAPON_FORGE_LEVELS]: () => WarriorWeaponBaseCmd.start(FeatureId.WEAPON_FORGE),
};
