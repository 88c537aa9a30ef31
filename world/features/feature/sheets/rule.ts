import { type RowOf, sheet } from '../../../game/sheet';

/** Texts behind the round question marks. */
export default sheet<RowOf<'rule'>>([
  {
    id: 31007,
    content:
      '昨日的<#o>宴席<#n>與<#o>每日活躍獎勵<#n>若沒有領取，今日可以用靈玉找回。<br>每項資源各有價格，找回之後立即到手。<br>到了<#o>次日0點<#n>，前一日的資源不再保留。',
  },
]);
