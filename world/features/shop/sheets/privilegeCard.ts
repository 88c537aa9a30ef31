import { type RowOf, sheet } from '../../../game/sheet';

const [FREE, TO_BUY] = [1, 2];

export default sheet<RowOf<'privilegeCard'>>(
  [
    { id: 1, order: 3, cd: 2001, kind: TO_BUY, value: 3, desc: '競技場每日可多購買<#g>3<#n>次挑戰' },
    { id: 2, order: 1, cd: 2000, kind: TO_BUY, value: 2, desc: '體力每日可多購買<#g>2<#n>次' },
    { id: 3, order: 4, cd: 2002, kind: TO_BUY, value: 2, desc: '活力每日可多購買<#g>2<#n>次' },
    { id: 4, order: 2, cd: 2001, kind: FREE, value: 2, desc: '競技場每日免費挑戰<#g>+2<#n>' },
    { id: 5, order: 5, cd: 2003, kind: TO_BUY, value: 1, desc: '大賽釣魚每日可多購買<#g>1<#n>次' },
  ],
  { cd: 'cd' },
);
