import { Apparel } from '@/model/meta/artifact/Apparel';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { ApparelCmd } from '../../commands';

export const [APPAREL, WEAPONS, BODIES] = [10030102, 1003010201, 1003010202];

export const features: FeatureTable = {
  [APPAREL]: ({ id }, context) => {
    const { profile, apparelData } = GameData;
    const waiting = apparelData.weaponList.find((weapon) => weapon.hasFlag(Apparel.FLAG_ACTIVATABLE));
    const first = { [WEAPONS]: waiting ?? profile.getWeaponApparel(), [BODIES]: profile.getBodyApparel() }[id];
    ApparelCmd.start(context instanceof Apparel ? context : first);
  },
};
