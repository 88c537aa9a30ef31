import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'rule'>>([
  { id: 1401, content: '一、迷宮分為數層，找到出口即可進入下一層。<br>二、途中的守衛會追趕靠近的人，寶箱裡藏著獎勵。' },
]);
