import { GameData } from '@/model/meta/GameData';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { isOnPath, LESSONS, LEVEL_PATH } from '../lessons';

export const RECRUIT_GUIDE = 11403;
export const MAJOR_EXP_GUIDE = 20007;
const LEVEL_PATH_CARD = 1014003;

/** Chooses among the heroes whose cards are in sight. */
type Choice = (warriors: Warrior[]) => Warrior | undefined | false;

const isDeployed = (warrior: Warrior) => warrior.hasFlag(Warrior.FLAG_DEPLOYED);

/** Of those with such a slot the one who needs it most: the lineup first, there who lags behind, then who counts most. */
function neediest(warriors: Warrior[], slotFlag: number): Warrior | undefined {
  return warriors
    .filter((warrior) => warrior.recruited && warrior.gear.equipList.some((slot) => slot.hasFlag(slotFlag)))
    .sort(
      (a, b) =>
        Number(isDeployed(b)) - Number(isDeployed(a)) ||
        a.gear.getEquipChainLevel() - b.gear.getEquipChainLevel() ||
        Number(b.isMajor()) - Number(a.isMajor()) ||
        b.getFc() - a.getFc(),
    )[0];
}

/** Who fights learns first. */
const pupil: Choice = (warriors) => {
  const pupils = warriors.filter((warrior) => warrior.recruited && warrior.canUpgrade());
  return pupils.find(isDeployed) ?? pupils[0];
};

const explorer: Choice = (warriors) => neediest(warriors, WarriorEquip.FLAG_EXPLORE);

/** At whose card the steps of the guides point. */
export const ROSTER_GUIDES = new Map<number, Choice>([
  [RECRUIT_GUIDE, (warriors) => warriors.find((warrior) => warrior.canRecruit())],
  ...LESSONS.map(({ cardStep, suits }): [number, Choice] => [cardStep, (warriors) => warriors.find(suits)]),
  [LEVEL_PATH_CARD, (warriors) => isOnPath(LEVEL_PATH) && pupil(warriors)],
  [11603, (warriors) => neediest(warriors, WarriorEquip.FLAG_FORGE)],
  [1018001, (warriors) => isOnPath(1018001) && explorer(warriors)],
  [1019001, (warriors) => isOnPath(1019001) && (explorer(warriors) || neediest(warriors, WarriorEquip.FLAG_FORGE))],
  [MAJOR_EXP_GUIDE, (warriors) => GameData.questsData.majorExpExplore && explorer(warriors)],
]);
