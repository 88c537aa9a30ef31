import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'questsPath'>>([
  { path: 'talent', name: '天賦', feature: 10040102 },
  { path: 'elf', name: '禦靈', feature: 19001 },
  { path: 'foster', name: '修煉', feature: 10040105 },
  { path: 'gear', name: '裝備', feature: 10040101 },
  { path: 'apex', name: '三才縱橫', feature: 31020, guide: 1021001 },
  { path: 'luckyWheel', name: '幸運輪', feature: 5009 },
  { path: 'strengthenBuy', name: '雜貨鋪', feature: 8003 },
  { path: 'openRecharge', name: '開服儲值', feature: 5015 },
]);
