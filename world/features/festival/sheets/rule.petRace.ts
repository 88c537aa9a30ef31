import { type RowOf, sheet } from '../../../game/sheet';

const lines = (...all: string[]) => all.map((line, i) => `${i + 1}. ${line}`).join('<br>');

export default sheet<RowOf<'rule'>>([
  {
    id: 8501,
    content: lines(
      '每逢整點，三隻靈寵賽跑一場。開賽前可選一隻競猜，每場一次。',
      '比賽中，參與競猜的玩家可接住落下的技能福袋，並對任一靈寵施放技能。',
      '競猜成功，獲得的獎章隨賠率增加；失敗也有少許獎章。本金全額返還。',
      '獎章可在賽跑商店兌換。',
      '任務每日0點更新，未領取的獎勵<#r>不再保留<#n>。',
    ),
  },
  {
    id: 8502,
    content: lines(
      '賠率為競猜總人數除以競猜該靈寵的人數。',
      '賠率隨人數波動，以開賽時為準。',
      '無論勝負，本金全額返還。',
    ),
  },
]);
