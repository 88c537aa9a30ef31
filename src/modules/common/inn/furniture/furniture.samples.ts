import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../test/sample';
import {
  InnFurnitureChangeSkinCmd,
  InnFurnitureCmd,
  InnFurnitureSkinResultCmd,
  InnFurnitureUpGradeCmd,
} from '../../commands';

const [TABLE, BAMBOO] = [100103, 1001901];
const pieceOf = (id: number) => GameData.innData.furnitureMap[id];

export default {
  list: { open: InnFurnitureCmd },
  guided: { setUp: () => delete GameData.profile.simpleData.guide[13101], open: InnFurnitureCmd, taps: [600] },
  skins: { open: InnFurnitureCmd, taps: ['外觀'] },
  upgrade: { open: () => InnFurnitureUpGradeCmd.start(pieceOf(TABLE)) },
  timed: { open: () => InnFurnitureUpGradeCmd.start(pieceOf(100401)), taps: ['upgradeBtn'] },
  top: { open: () => InnFurnitureUpGradeCmd.start(pieceOf(100601)) },
  change: { open: () => InnFurnitureChangeSkinCmd.start(pieceOf(TABLE)) },
  active: { open: () => InnFurnitureSkinResultCmd.start(GameData.innData.furnitureSkinShowMap[BAMBOO]) },
} satisfies Samples;
