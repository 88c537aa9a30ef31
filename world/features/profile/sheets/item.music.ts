import { type RowOf, sheet } from '../../../game/sheet';

const score = (id: number, name: string, color: number, desc: string): RowOf<'item'> => ({
  id: 34020000 + id,
  name,
  color,
  category: 340,
  icon: 'zither',
  desc,
});

/** Scores, as they lie in the bag until the player learns them. */
export default sheet<RowOf<'item'>>([
  score(1, '雲谷和風', 3, '霽山的樵夫都會哼，哼到第三句便各走各的路。<br>據說真正的第三句，被風收著。'),
  score(2, '小鎮晨光', 3, '賣豆腐的敲一下梆子，曲子就起了頭。<br>天亮得慢的日子，可以多聽一遍。'),
  score(3, '江上行舟', 4, '老艄公不識譜，只記得櫓在哪裡重，在哪裡輕。'),
  score(4, '無人撐傘', 4, '迷宮裡常聽見有人在前頭彈琴。<br>追上去，只有一把傘，傘下是乾的。'),
  score(5, '燈市夜', 5, '燈一盞一盞滅，曲子一段一段薄。<br>最後一段，是給提燈回家的人的。'),
]);
