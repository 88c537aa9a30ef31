import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { isOnPath } from '../../lessons';
import type { EquipDetailView } from './EquipDetailView';

export const FORGE_GUIDE = 11608;
/** The ways of quests that end with a forging. */
export const [FIRST_FORGE_PATH, FORGE_PATH] = [1018001, 1019001];

type Target = (view: EquipDetailView) => Sprite | null | false;

const forge: Target = ({ slot, forgeBtn }) => slot.hasFlag(WarriorEquip.FLAG_FORGE) && forgeBtn;
const explore: Target = ({ slot, shortMaterial }) => slot.hasFlag(WarriorEquip.FLAG_EXPLORE) && shortMaterial;

/** Where the steps of the guides point in a piece's details. */
export const DETAIL_GUIDES = new Map<number, Target>([
  [12406, ({ slot, strengthenBtn }) => slot.hasFlag(WarriorEquip.FLAG_STRENGTHEN) && strengthenBtn],
  [FORGE_GUIDE, (view) => view.slot.isAmulet && forge(view)],
  [11605, (view) => view.slot.isAmulet && view.slot.isInitEquip && explore(view)],
  [1001002, ({ shortMaterial }) => isOnPath(1001001) && shortMaterial],
  [14906, ({ slot, devilBtn }) => slot.hasFlag(WarriorEquip.FLAG_BETTER_STONE) && devilBtn.visible && devilBtn],
  [1018003, (view) => isOnPath(FIRST_FORGE_PATH) && view.slot.isInitEquip && explore(view)],
  [1018004, (view) => isOnPath(FIRST_FORGE_PATH) && forge(view)],
  [1019003, (view) => isOnPath(FORGE_PATH) && explore(view)],
  [1019004, (view) => isOnPath(FORGE_PATH) && forge(view)],
  [20009, (view) => GameData.questsData.majorExpExplore && explore(view)],
]);
