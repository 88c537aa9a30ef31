import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { WarriorWeaponBaseCmd } from '../../commands';

export const WEAPON_FORGE = 1004010701;
export const WEAPON_BAG = 1004010703;
export const WEAPON_HANDBOOK = 1004010704;
export const WEAPON_RESOLVE = 1004010705;
export const FORGE_LEVELS = 1004010711;

const openTab = ({ id }: { id: number }) => WarriorWeaponBaseCmd.start(id);

export const features: FeatureTable = {
  [WEAPON_FORGE]: openTab,
  [WEAPON_BAG]: openTab,
  [WEAPON_HANDBOOK]: openTab,
  [WEAPON_RESOLVE]: openTab,
  [FORGE_LEVELS]: () => WarriorWeaponBaseCmd.start(WEAPON_FORGE),
};
