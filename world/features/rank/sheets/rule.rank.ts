import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  { id: 501, content: '按角色等級排名，等級相同時先到者在前。' },
  { id: 502, content: '按客棧等級排名，等級相同時先到者在前。' },
  { id: 503, content: '按戰力排名，戰力相同時先到者在前。' },
  { id: 504, content: '按仙盟等級排名，等級相同時先到者在前。' },
  { id: 803, content: '按通過的幻境層數排名。' },
  { id: 805, content: '按通過的神樹層數排名，所有伺服器一同上榜。' },
  { id: 806, content: '按單次挑戰首領的最高傷害排名，每日0點結算。' },
  { id: 6603, content: '按共鳴積分排名，所有伺服器一同上榜。' },
]);
