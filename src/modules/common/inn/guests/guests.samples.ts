import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../test/sample';
import { InnGuestDetailCmd, InnRecipeEnterCmd, InnRecipeUpgradeCmd } from '../../commands';

const dish = (type: number) => () => InnRecipeUpgradeCmd.start(GameData.innData.inn.getInnRecipeByType(type));

export default {
  list: { open: InnRecipeEnterCmd },
  recipes: { open: InnRecipeEnterCmd, taps: ['食譜'] },
  guest: { open: () => InnGuestDetailCmd.start(GameConfig.getGuestTemplate(5)!) },
  dish: { open: dish(1) },
  cooked: { open: dish(4), taps: ['upgradeBtn', 400] },
  master: { open: dish(2) },
} satisfies Samples;
