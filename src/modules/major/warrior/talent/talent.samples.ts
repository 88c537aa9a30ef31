import { FeatureId } from '@/conf/feature/FeatureId';
import { changeHero, openTab } from '../../../../../test/heroes';
import type { Samples } from '../../../../../test/sample';

const tab = (id: number) => openTab(FeatureId.WARRIOR_TALENT, id);

export default {
  gathering: {
    switches: [
      ['結束活動', '3014'],
      ['開啟活動', '3014'],
    ],
    setUp: changeHero(221, { talentExp: 380 }),
    open: tab(221),
    taps: ['upstarBtn'],
  },
  ready: { open: tab(225) },
  auto: { open: tab(225), taps: ['autoBtn', 300] },
  first: { switches: [['天賦經驗全滿', '225']], open: tab(225) },
  unfit: { setUp: changeHero(223, { talentLevel: 12, talentExp: 1300 }), open: tab(223), taps: ['totalTalentView'] },
  result: { switches: [['天賦經驗全滿', '221']], open: tab(221), taps: ['upgradeBtn', 2000] },
  top: { setUp: changeHero(101, { talentLevel: 40, talentExp: 4000 }), open: tab(101) },
  lent: { setUp: changeHero(211, { troughPosId: 1 }), open: tab(211) },
} satisfies Samples;
