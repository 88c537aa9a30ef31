import { type RowOf, sheet } from '../../../game/sheet';

const suits = [
  '獲得一件仙器後，即可在圖鑑中<#o>啟動<#n>對應的部件；分解之後仍可啟動。',
  '同一套仙器啟動<#o>2件<#n>與<#o>4件<#n>時，主角各獲得一次屬性加成。',
  '仙器由世界各地的<#o>妖王<#n>掉落。',
];

export default sheet<RowOf<'rule'>>([{ id: 4701, content: suits.join('<br>') }]);
