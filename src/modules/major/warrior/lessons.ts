import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';

/** How a guide leads to one of a hero's pages: to his card in the roster, then to the tab in his frame. */
interface Lesson {
  cardStep: number;
  tabSteps: number[];
  tab: number;
  /** Whether it can be learnt with this hero now. */
  suits: Suits;
}

type Suits = (warrior: Warrior) => boolean;

const lesson = (cardStep: number, tabSteps: number[], tab: number, ...rules: Suits[]): Lesson => ({
  cardStep,
  tabSteps,
  tab,
  suits: (warrior) => warrior.recruited && rules.every((rule) => rule(warrior)),
});

const shows =
  (flag: number): Suits =>
  (warrior) =>
    warrior.showsFlag(flag);
const isMajor: Suits = (warrior) => warrior.isMajor();
const canDress: Suits = (warrior) => warrior.gear.hasAllEquipFlag() && !warrior.noPosAndLevel();

/** The first step of the way to a partner's next level. */
export const LEVEL_PATH = 1014001;

/** A quest has sent the player on the way that begins with this step. */
export const isOnPath = (step: number): boolean => GuideView.pathGuideTemplateId === step;

export const LESSONS: readonly Lesson[] = [
  lesson(11303, [11304], FeatureId.WARRIOR_TALENT, shows(Warrior.FLAG_TALENT_UPGRADE)),
  lesson(11503, [11504, 11506], FeatureId.WARRIOR_STAR, (warrior) => warrior.hasFlag(Warrior.FLAG_STAR_UPGRADE)),
  lesson(12403, [12404], FeatureId.WARRIOR_EQUIPMENT, shows(Warrior.FLAG_EQUIP_STRENGTHEN)),
  lesson(11703, [11705], FeatureId.WARRIOR_EQUIPMENT, shows(Warrior.FLAG_LEVEL_UPGRADE)),
  lesson(16203, [16204, 16206], FeatureId.WARRIOR_EQUIPMENT, canDress),
  lesson(11803, [11804], FeatureId.WARRIOR_EQUIPMENT, isMajor, canDress),
  lesson(14903, [14904, 14910], FeatureId.WARRIOR_EQUIPMENT, isMajor, () =>
    GameData.warriorData.majorCanEquipDevilStone(),
  ),
  lesson(1013003, [1013004], FeatureId.WARRIOR_STAR, () => isOnPath(1013001)),
  lesson(
    1014003,
    [1014004],
    FeatureId.WARRIOR_EQUIPMENT,
    () => isOnPath(LEVEL_PATH),
    (warrior) => warrior.canUpgrade(),
  ),
  lesson(1015003, [1015004], FeatureId.WARRIOR_TALENT, () => isOnPath(1015001), isMajor),
  lesson(16503, [16504], FeatureId.WARRIOR_EQUIPMENT, shows(Warrior.FLAG_CHAIN_SKILL)),
  lesson(27303, [27304], FeatureId.WARRIOR_WEAPONS, isMajor, () =>
    GameData.featureData.isFeatureOpen(FeatureId.WARRIOR_WEAPONS),
  ),
  lesson(
    27403,
    [27404],
    FeatureId.WARRIOR_WEAPONS,
    isMajor,
    (major) => !major.gear.weaponItem && !!major.gear.getWarriorReplaceWeapon(),
  ),
  lesson(25003, [25005], FeatureId.GU_EQUIP, shows(Warrior.FLAG_GU), () => GameData.warriorData.noWarriorEquipGu),
];
