import { type RowOf, sheet } from '../../../game/sheet';

const rule = (id: number, ...lines: string[]) => ({
  id,
  content: lines.map((line, i) => `${i + 1}. ${line}`).join('<br>'),
});

export default sheet<RowOf<'rule'>>([
  rule(
    6905,
    '活動期間，每日可在靈玉與一鍵完成之間任選其一，選定後當日不可更改。',
    '選擇一鍵完成，直接獲得清單中各項的獎勵；禦靈尋蹤與幻境除妖的當日次數隨之用盡。',
    '尚未通關的項目沒有獎勵。',
    '須臾幻境的獎勵可另付靈玉加倍。',
  ),
  rule(
    6912,
    '活動期間，有幾位江湖故人備好了紅包，他們頭上有紅包標記。',
    '與他們交談，選擇「討紅包」即可領取，每人限領一次。',
    '每日還可在本頁領取一份每日獎勵。',
  ),
]);
