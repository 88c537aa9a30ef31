import type { Feature } from '@/model/meta/feature/Feature';
import { Warrior } from './Warrior';

const EQUIP =
  Warrior.FLAG_EQUIP_FORGE |
  Warrior.FLAG_EXPLORE_EQUIP |
  Warrior.FLAG_EQUIP_STRENGTHEN |
  Warrior.FLAG_BETTER_EQUIP |
  Warrior.FLAG_LEVEL_UPGRADE |
  Warrior.FLAG_CHAIN_SKILL |
  Warrior.FLAG_ACTIVE_FORM;
const DEVIL_STONES = Warrior.FLAG_BETTER_DEVIL_STONE | Warrior.FLAG_DEVIL_STONE_UPGRADE;
const STARS =
  Warrior.FLAG_STAR_UPGRADE |
  Warrior.FLAG_AWAKEN_UPGRADE |
  Warrior.FLAG_AWAKEN_SKILL_UPGRADE |
  Warrior.FLAG_WARRIOR_GAS;
const WEAPON = Warrior.FLAG_WEAPON_EQUIP | Warrior.FLAG_WEAPON_ALREADY_EQUIP;

/** When a hero has something to do under a tab. Only his stars call for one who was never raised nor fights. */
const TIPS: Record<number, (warrior: Warrior, feature: Feature) => boolean> = {
  10040101: (warrior) => warrior.showsFlag(EQUIP | DEVIL_STONES),
  10040102: (warrior) => warrior.showsFlag(Warrior.FLAG_TALENT_UPGRADE),
  10040103: (warrior) => warrior.hasFlag(STARS),
  // Stones are found and forged for all heroes alike: the protagonist's tab calls for it.
  10040104: (warrior, feature) => warrior.isMajor() && feature.displayTipNum > 0,
  10040105: (warrior) => warrior.showsFlag(Warrior.FLAG_FOSTER),
  10040106: (warrior) =>
    !warrior.noPosAndLevel() && (warrior.hasFlag(Warrior.FLAG_SOUL_EQUIP) || warrior.gear.checkSoulEquipForgeRed()),
  10040107: (warrior, feature) => !warrior.noPosAndLevel() && (warrior.hasFlag(WEAPON) || feature.displayTipNum > 0),
  10040108: (warrior) => warrior.showsFlag(Warrior.FLAG_GU),
  1004010105: (warrior) => warrior.showsFlag(DEVIL_STONES),
};

/** Tabs of the devil stones' frame, whose dots are the same for every hero. */
const COUNTED = [1004010401, 1004010402, 1004010403, 1004010404];

/** A tab of a frame around one hero. */
export class WarriorFeatureData {
  constructor(
    readonly feature: Feature,
    readonly warrior: Warrior | null,
  ) {}

  hasTip(): boolean {
    const { feature, warrior } = this;
    if (COUNTED.includes(feature.id)) return feature.displayTipNum + feature.selfTipNum > 0;
    return !!warrior && !!TIPS[feature.id]?.(warrior, feature);
  }
}
