import { GuideView, TipsView } from '@/core/ui';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { isOnPath, LEVEL_PATH } from '../lessons';
import { EquipForgeResultView } from './EquipForgeResultView';
import type { EquipView } from './EquipView';
import type { EquipViewItem } from './EquipViewItem';

const AMULET = 603;

type Target = (view: EquipView) => Sprite | null | undefined | false;

/** No guide points at a hero who neither fights nor was ever raised. */
const withDots =
  (target: Target): Target =>
  (view) =>
    !view.warrior.noPosAndLevel() && target(view);

const cellsWhere = ({ cells }: EquipView, test: (slot: WarriorEquip) => boolean) =>
  cells.filter(({ slot }) => test(slot));
const cellWith = (view: EquipView, flag: number) => cellsWhere(view, (slot) => slot.hasFlag(flag))[0];

/** Of the worn pieces with the flag the one that lags behind. */
function weakestWith(view: EquipView, flag: number): EquipViewItem | undefined {
  const gradeOf = ({ slot }: EquipViewItem) => slot.item!.getTemplate().grade;
  return cellsWhere(view, (slot) => !!slot.item && slot.hasFlag(flag)).sort((a, b) => gradeOf(a) - gradeOf(b))[0];
}

/** The piece to explore for. Without one the way ends here, at a piece that can be forged if there is any. */
function getEquipExploreForge(view: EquipView): EquipViewItem | undefined {
  if (EquipForgeResultView.instance) return undefined;
  const explorable = weakestWith(view, WarriorEquip.FLAG_EXPLORE);
  if (explorable) return explorable;
  const forgeable = weakestWith(view, WarriorEquip.FLAG_FORGE);
  GuideView.finishPathGuide();
  if (forgeable) TipsView.showAlert('當前材料已足夠鍛造，請先鍛造裝備！');
  return forgeable;
}

const dress = withDots(({ warrior, fastDressBtn }) => warrior.gear.hasAllEquipFlag() && fastDressBtn);

/** Where the steps of the guides point on the equipment page, the most urgent first. */
export const EQUIP_GUIDES = new Map<number, Target>([
  [
    12405,
    (view) => view.warrior.showsFlag(Warrior.FLAG_EQUIP_STRENGTHEN) && cellWith(view, WarriorEquip.FLAG_STRENGTHEN),
  ],
  [11706, ({ warrior, bottomView }) => warrior.showsFlag(Warrior.FLAG_LEVEL_UPGRADE) && bottomView.upgradeBtn],
  [1014005, ({ bottomView }) => isOnPath(LEVEL_PATH) && bottomView.upgradeBtn],
  [16205, dress],
  [11805, dress],
  [101, dress],
  [11604, withDots((view) => view.getCell(AMULET))],
  [
    1001001,
    withDots(
      (view) => isOnPath(1001001) && view.getCell(GameData.warriorData.getExploreEquip()?.template.category ?? 0),
    ),
  ],
  [
    14905,
    // The way to the stones leads over a worn piece.
    (view) =>
      view.warrior.isMajor() &&
      cellsWhere(view, (slot) => !!slot.item && slot.hasFlag(WarriorEquip.FLAG_BETTER_STONE))[0],
  ],
  [16505, ({ warrior, equipChainBtn }) => warrior.showsFlag(Warrior.FLAG_CHAIN_SKILL) && equipChainBtn],
  [1018002, withDots((view) => isOnPath(1018001) && cellsWhere(view, (slot) => slot.canExploreForge())[0])],
  [1019002, withDots((view) => isOnPath(1019001) && getEquipExploreForge(view))],
  [20008, withDots((view) => GameData.questsData.majorExpExplore && weakestWith(view, WarriorEquip.FLAG_EXPLORE))],
]);
