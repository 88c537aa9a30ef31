import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import type { Sample, Samples } from '../../../../../test/sample';
import { SoulEquipBagCmd, SoulEquipReplaceCmd, WarriorInfoCmd } from '../../commands';

const tab =
  (id = 0): Sample['open'] =>
  (game) => {
    const { warriorData, featureData } = GameData;
    const hero = warriorData.getWarrior(id) ?? warriorData.getMajorWarrior();
    return game.open(WarriorInfoCmd, new WarriorInfoContext(hero, featureData.getFeature(FeatureId.SOUL_EQUIP)));
  };

export default {
  tab: { open: tab() },
  whole: { open: tab(), taps: ['soul4', 'suitBtn', '焚城', 'wearBtn', 'closeBtn', 3000, 'attrBtn'] },
  bare: { open: tab(225) },
  worn: { open: tab(), taps: ['soul2'] },
  replace: { open: tab(), taps: ['soul1', 'replaceBtn'] },
  noOffers: {
    account: 'new',
    open: (game) =>
      game.open(SoulEquipReplaceCmd, GameData.warriorData.getMajorWarrior().gear.getSoulEquipCellItem()[0]),
  },
  bag: { open: SoulEquipBagCmd },
  filtered: { open: SoulEquipBagCmd, taps: ['天', 'suitBtn'] },
  inBag: { open: SoulEquipBagCmd, taps: ['焚城·地魂'] },
  emptyBag: { account: 'new', open: SoulEquipBagCmd },
  fullBag: { switches: ['禦魂囊裝滿'], open: SoulEquipBagCmd, heavy: true },
} satisfies Samples;
