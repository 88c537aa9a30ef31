import { FeatureId } from '@/conf/feature/FeatureId';
import { changeHero, openTab } from '../../../../../test/heroes';
import type { Samples } from '../../../../../test/sample';

const tab = (id: number) => openTab(FeatureId.WARRIOR_FOSTER, id);
const halfWay = changeHero(221, { fosterAtt: 100, fosterHp: 70, fosterPhyDef: 35, fosterAgi: 64 });

export default {
  refining: {
    switches: [['結束活動', '3014'], ['開啟活動', '3014'], ...Array(2).fill(['活動下一階段', '3014'])],
    setUp: halfWay,
    open: tab(221),
    taps: ['refineBtn', 100],
  },
  crit: { switches: ['下次天賦或修煉暴擊'], setUp: halfWay, open: tab(221), taps: ['autoBtn', 400] },
  full: { switches: [['修煉五項全滿', '223']], open: tab(223) },
  tooLow: { switches: [['修煉五項全滿', '225']], setUp: changeHero(225, { fosterLevel: 1 }), open: tab(225) },
  breaking: { switches: [['修煉五項全滿', '223']], open: tab(223), taps: ['refineBtn', 400] },
  result: { switches: [['修煉五項全滿', '223']], open: tab(223), taps: ['refineBtn', 3400] },
  top: { setUp: changeHero(101, { fosterLevel: 20 }), open: tab(101) },
  lent: { setUp: changeHero(211, { troughPosId: 1 }), open: tab(211) },
} satisfies Samples;
