import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { innOf } from '../../../../../world/features/inn/inn';
import {
  InnFurnitureChangeSkinCmd,
  InnFurnitureCmd,
  InnFurnitureSkinResultCmd,
  InnFurnitureUpGradeCmd,
} from '../../commands';

const [TABLE, BAMBOO] = [100103, 1001901];
const pieceOf = (id: number) => GameData.innData.furnitureMap[id];

/** A skin that is active and new on all tables. */
function activate({ player }: Game) {
  const furnitureMap = Object.fromEntries([100101, 100102, TABLE, 100104].map((id) => [id, true]));
  innOf(player).skins.push({ templateId: BAMBOO, furnitureMap });
  player.push(4308, { templateId: BAMBOO, furnitureMap });
}

export default {
  list: { open: InnFurnitureCmd },
  guided: { setUp: () => delete GameData.profile.simpleData.guide[13101], open: InnFurnitureCmd, taps: [600] },
  skins: { open: InnFurnitureCmd, taps: ['外觀'] },
  upgrade: { open: () => InnFurnitureUpGradeCmd.start(pieceOf(TABLE)) },
  timed: { open: () => InnFurnitureUpGradeCmd.start(pieceOf(100401)), taps: ['upgradeBtn'] },
  top: { open: () => InnFurnitureUpGradeCmd.start(pieceOf(100601)) },
  change: { open: () => InnFurnitureChangeSkinCmd.start(pieceOf(TABLE)) },
  dressed: { setUp: activate, open: InnFurnitureCmd, taps: ['外觀'] },
  fresh: {
    setUp: activate,
    open: () => InnFurnitureChangeSkinCmd.start(pieceOf(TABLE)),
    allow: { midnight: 'a look has been seen the second time' },
  },
  active: { open: () => InnFurnitureSkinResultCmd.start(GameData.innData.furnitureSkinShowMap[BAMBOO]) },
} satisfies Samples;
