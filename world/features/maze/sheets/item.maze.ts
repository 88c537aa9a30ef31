/*
 * Lists the token that adds maze challenges and the props used on a run. The token is written out
 * in full, because it takes neither a target nor the two paths of the props.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * The category is the id without its last five digits: 80100001 gives 801.
 */
const prop = (id: number, name: string, color: number, icon: string, desc: string, target = 0): RowOf<'item'> => ({
  id,
  name,
  color,
  icon,
  desc,
  target,
  category: Math.floor(id / 100_000),
  path: ['2#迷宮寶箱', '2#迷宮行商'],
});

/** What the hero uses inside a maze. It goes when the run ends. */
export default sheet<RowOf<'item'>>([
  { id: 10300017, name: '迷宮令', color: 4, category: 103, icon: 'token+maze', desc: '增加迷宮挑戰次數。' },
  prop(80100001, '止血散', 2, 'pouch', '為一名夥伴恢復<#g>3000<#n>點生命。', 1),
  prop(80100002, '回春丹', 3, 'pill', '為一名夥伴恢復<#g>30%<#n>生命。', 2),
  prop(81100001, '出征鼓', 4, 'drum', '獲得增益「戰鼓之勢」，每層最多使用<#o>2<#n>次。', 2),
  prop(82100001, '迷宮輿圖', 3, 'map', '顯示本層的全部區域。'),
  prop(82200001, '尋寶羅盤', 3, 'map+eye', '在地圖上標出本層的全部寶箱。'),
  prop(82300001, '照妖鏡', 3, 'eye', '在地圖上標出本層的全部怪物。'),
  prop(82400001, '避妖符', 4, 'talisman+shield', '本層怪物不再主動攻擊。'),
]);
