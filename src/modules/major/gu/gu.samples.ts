import { GameData } from '@/model/meta/GameData';
import { GuActivateCmd, GuMutateCmd, GuStarUpgradeCmd, GuTalentCmd } from '@/modules/major/commands';
import type { Samples } from '../../../../test/sample';
import { CENTIPEDE, COIN, DREAMER, MOTH } from '../../../../world/features/gu/kinds';

const gu = (id: number) => GameData.guData.guMap[id];

export default {
  activated: { open: () => GuActivateCmd.start(COIN, null, false) },
  star: { open: () => GuStarUpgradeCmd.start({ gu: gu(CENTIPEDE), oldStar: 2, newStar: 3 }), taps: [2500] },
  mutated: { open: () => GuMutateCmd.start(gu(MOTH)) },
  talent: {
    open: () => GuTalentCmd.start(Object.assign(gu(DREAMER), { talentLevel: 2 })),
  },
} satisfies Samples;
