import { type RowOf, sheet } from '../../../game/sheet';

const lines = [
  '每次轉動消耗<#o>1張黃金券<#n>，轉動之前須先<#g>設定大獎<#n>。',
  '各服俠士共用一個獎池，每次轉動都會為獎池<#g>增加靈玉<#n>。',
  '轉到靈玉獎勵時，獲得獎池中相應<#g>百分比<#n>的靈玉；轉到<#o>100%<#n>時，獎池<#o>盡歸其主<#n>，並重置為初始數量。',
  '轉動達到指定次數，可領取<#g>階段獎勵<#n>，活動結束後<#r>不再補發<#n>。',
];

export default sheet<RowOf<'rule'>>([{ id: 8111, content: lines.map((line, i) => `${i + 1}. ${line}`).join('<br>') }]);
