import { type RowOf, sheet } from '../../../game/sheet';

const texts = {
  4005: ['活動期間每日<#o>首次分享<#n>計入分享次數，並可領取分享寶箱。', '累計分享次數達到要求即可領取對應獎勵。'],
  4006: ['以活動所得道具兌換獎勵，道具不足時可用<#o>靈玉<#n>補足。', '勾選<#o>兌換提醒<#n>後，可兌換時將出現紅點。'],
  4007: ['完成鋒芒任務可獲得<#o>全民積分<#n>與兌換道具。', '部分任務完成後將開啟後續任務。'],
  4009: ['以當日<#o>單次最高傷害<#n>排名，每日0點重新開始。'],
};

export default sheet<RowOf<'rule'>>(
  Object.entries(texts).map(([id, lines]) => ({ id: Number(id), content: lines.join('<br>') })),
);
