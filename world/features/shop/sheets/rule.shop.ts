import { type RowOf, sheet } from '../../../game/sheet';

const LIMITS = '限購的商品在每日、每週一或每月一日的<#o>零時<#n>補貨。';

const rules: Record<number, string[]> = {
  1902: ['在競技場挑戰可得<#o>武鬥令<#n>，用來兌換夥伴碎片。', '招募了夥伴，才能購買他的碎片。', LIMITS],
  1903: ['通關試煉塔，可得本店所收的貨幣。', LIMITS],
  1908: ['捐獻與仙盟活動可得貢獻，用來兌換商品。', '<#o>仙盟等級<#n>越高，可買的商品越多。', LIMITS],
  1910: ['攀登神樹可得<#o>神樹葉<#n>。', '通關的層數越高，可買的商品越多。', LIMITS],
  3601: [
    '月卡購買後立即啟動，有效期<#o>30天<#n>，期滿才可再次購買。',
    '有效期內每日可領一次獎勵，<#o>當日未領不補發<#n>。',
    '升級月卡可提高每日獎勵，等級在期滿後保留。',
  ],
  3701: ['特權卡購買後立即啟動，有效期<#o>30天<#n>。', '有效期內可以續費，天數<#o>累加<#n>，每次都可獲得購買獎勵。'],
};

export default sheet<RowOf<'rule'>>(
  Object.entries(rules).map(([id, lines]) => ({ id: Number(id), content: lines.join('<br>') })),
);
