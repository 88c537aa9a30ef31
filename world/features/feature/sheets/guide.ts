import { type RowOf, sheet } from '../../../game/sheet';

/** What the player is shown, step by step. A guide's steps are numbered within its hundred; the first one speaks for all. */
export default sheet<RowOf<'guide'>>(
  [
    { id: 10001, text: '點這裡，<#c>跟著任務走<#n>。', mask: 1, count: 1 },
    { id: 11002, text: '事情交給你了，<#c>點這裡出發<#n>。', count: 1 },
    { id: 11102, text: '辦妥了，<#c>回去交差<#n>吧。', count: 1 },
    { id: 12401, text: '身上的行頭該換一換了。', count: 1, dialogue: 900000201 },
    { id: 12405, text: '亮著的這一格，有<#c>更好的裝備<#n>可以換。', mask: 1 },
    { id: 14401, text: '悟出新招了！<#c>點一下<#n>，把它收進技能欄。', count: 1 },
    { id: 15002, text: '你一個人站在前面太險了。<#c>拖到亮著的那一格<#n>去。', mask: 1 },
    { id: 15003, text: '還有空位，<#c>讓夥伴都上陣<#n>。', mask: 1 },
    { id: 15004, text: '站好了，<#c>開始戰鬥<#n>！', mask: 1 },
  ],
  { dialogue: 'dialogue' },
);
