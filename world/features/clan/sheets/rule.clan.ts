import { type RowOf, sheet } from '../../../game/sheet';

const lines = (...rules: string[]) => rules.map((rule, i) => `${i + 1}. ${rule}`).join('<br>');

export default sheet<RowOf<'rule'>>([
  {
    id: 1302,
    content: lines(
      '每檔捐獻<#g>每日一次<#n>，可得仙盟貢獻，並為仙盟增加經驗與積分。',
      '全盟積分達到要求後，<#g>當日捐獻過<#n>的成員都可領取積分獎勵。',
      '積分於每日<#r>0點<#n>重置；仙盟升級後，次日起獎勵隨之提升。',
    ),
  },
  {
    id: 1306,
    content: lines(
      '消耗仙盟貢獻，<#g>依次<#n>學習六種技能，屬性對所有夥伴生效。',
      '仙盟等級越高，可學習的技能等級越高。',
      '退出仙盟後，已學技能<#g>依然保留<#n>。',
    ),
  },
  { id: 4008, content: '今日全盟捐獻所得的<#g>積分<#n>。<br>達到要求即可領取獎勵，每日0點重置。' },
]);
