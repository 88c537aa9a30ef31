import { type RowOf, sheet } from '../../../game/sheet';

/** What the player is shown, step by step. A guide's steps are numbered within its hundred; the first one speaks for all. */
export default sheet<RowOf<'guide'>>(
  [
    { id: 301, text: '<#c>按住不放<#n>，等力氣蓄滿。', count: 1 },
    { id: 10001, text: '點這裡，<#c>跟著任務走<#n>。', mask: 1, count: 1 },
    { id: 11001, text: '路還長著，<#c>回去<#n>接著走吧。', count: 12, feature: 1001 },
    { id: 11002, text: '事情交給你了，<#c>點這裡出發<#n>。' },
    { id: 11101, text: '是時候了，<#c>回去<#n>接著走吧。', count: 12, feature: 1001 },
    { id: 11102, text: '有人在等你，<#c>點這裡去見面<#n>。' },
    { id: 12401, text: '身上的行頭，該<#c>打磨打磨<#n>了。', count: 1, dialogue: 900000201, feature: 1004 },
    { id: 12403, text: '這位夥伴的裝備<#c>可以強化<#n>。' },
    { id: 12404, text: '到<#c>裝備<#n>這一頁來。' },
    { id: 12405, text: '亮著的這一格，<#c>可以強化<#n>了。', mask: 1 },
    { id: 12406, text: '點<#c>強化<#n>。' },
    { id: 12407, text: '花些銅錢，<#c>讓它更趁手<#n>。' },
    { id: 13502, text: '<#c>點「揮」<#n>，出手！' },
    { id: 14401, text: '悟出新招了！<#c>點一下<#n>，把它收進技能欄。', count: 1 },
    { id: 15002, text: '你一個人站在前面太險了。<#c>拖到亮著的那一格<#n>去。', mask: 1 },
    { id: 15003, text: '還有空位，<#c>讓阿蒲也上陣<#n>。', mask: 1 },
    { id: 15004, text: '站好了，<#c>開始戰鬥<#n>！', mask: 1 },
    { id: 16501, text: '一身裝備起了共鳴，<#c>去看看<#n>。', count: 1, feature: 1004 },
    { id: 16503, text: '這位夥伴可以<#c>啟靈<#n>了。' },
    { id: 16504, text: '到<#c>裝備<#n>這一頁來。' },
    { id: 16505, text: '點這裡<#c>啟靈<#n>。' },
    { id: 16506, text: '這一格還<#c>空著<#n>。' },
    { id: 16507, text: '三個技能，<#c>挑一個<#n>。' },
    { id: 16508, text: '就它了。以後<#c>隨時可以換<#n>。' },
  ],
  { dialogue: 'dialogue' },
);
