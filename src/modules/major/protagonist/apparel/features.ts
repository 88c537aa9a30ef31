import { FeatureId } from '@/conf/feature/FeatureId';
import { Apparel } from '@/model/meta/artifact/Apparel';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { ApparelCmd } from '../../commands';

export const features: FeatureTable = {
  [FeatureId.APPAREL]: ({ id }, context) => {
    const { profile, apparelData } = GameData;
    const waiting = apparelData.weaponList.find((weapon) => weapon.hasFlag(Apparel.FLAG_ACTIVATABLE));
    const first = {
      [FeatureId.WEAPON_LOOKS]: waiting ?? profile.getWeaponApparel(),
      [FeatureId.BODY_LOOKS]: profile.getBodyApparel(),
    }[id];
    ApparelCmd.start(context instanceof Apparel ? context : first);
  },
};
