import { type RowOf, sheet } from '../../../game/sheet';

const rule = (id: number, ...lines: string[]) => ({
  id,
  content: lines.map((line, i) => `${i + 1}. ${line}`).join('<br>'),
});

export default sheet<RowOf<'rule'>>([
  rule(
    8001,
    '活動期間，每次召喚都會計入，<#g>所有卡池<#n>皆可。',
    '召喚達到次數，即可領取返利獎勵，每項<#o>一次<#n>。',
    '活動結束後次數清空，<#r>未領取的獎勵不再保留<#n>。',
  ),
  rule(
    8002,
    '禮包在活動期間出售，賣完即止，<#g>每日禮包<#n>於零時恢復。',
    '免費禮包可直接領取。',
    '新一期活動開始時，購買次數重新計算。',
  ),
  rule(
    8003,
    '每日可回答<#g>三題<#n>，答完一題才會出現下一題。',
    '答對的題數累積到標記處，可領取獎勵。',
    '零時換上新題，活動結束後題數清空。',
  ),
]);
