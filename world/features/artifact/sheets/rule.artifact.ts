import { type RowOf, sheet } from '../../../game/sheet';

const suits = [
  '獲得一件仙器後，即可在圖鑑中<#o>啟動<#n>對應的部件；分解之後仍可啟動。',
  '同一套仙器啟動<#o>2件<#n>與<#o>4件<#n>時，主角各獲得一次屬性加成。',
  '仙器由世界各地的<#o>妖王<#n>掉落。',
];

const demons = [
  '妖王立於世界各地，<#o>所有玩家<#n>共同討伐；倒下之後，過一段時間才會復活。',
  '<#o>挑戰<#n>需走到妖王面前；<#o>強攻<#n>無需等待，也無需趕路。',
  '首位擊敗妖王的玩家與強攻者獲得<#g>全部獎勵<#n>，晚到的獲勝者獲得部分獎勵。',
  '當日敗於某位妖王之後，請先挑戰等級較低的妖王。',
];

export default sheet<RowOf<'rule'>>(
  Object.entries({ 2901: demons, 4701: suits }).map(([id, lines]) => ({ id: Number(id), content: lines.join('<br>') })),
);
