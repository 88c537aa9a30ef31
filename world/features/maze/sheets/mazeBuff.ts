import { type RowOf, sheet } from '../../../game/sheet';

type Row = RowOf<'mazeBuff'>;

/** Altars offer three of them; the drum's own comes from a prop alone. The server knows what each adds to the heroes. */
export default sheet<Row>(
  [
    { id: 1, name: '石磨之力', assets: 'stone', group: 1, desc: '全體夥伴戰力提升<#g>10%<#n>' },
    { id: 2, name: '流沙之速', assets: 'hourglass', group: 1, desc: '全體夥伴戰力提升<#g>8%<#n>' },
    { id: 3, name: '燈花之眼', assets: 'lantern', group: 1, desc: '全體夥伴戰力提升<#g>12%<#n>' },
    { id: 4, name: '厚土之護', assets: 'shield', group: 1, desc: '全體夥伴戰力提升<#g>9%<#n>' },
    { id: 5, name: '霜刃之銳', assets: 'sword', group: 1, desc: '全體夥伴戰力提升<#g>15%<#n>' },
    { id: 6, name: '戰鼓之勢', assets: 'drum', group: 2, desc: '全體夥伴戰力提升<#g>20%<#n>' },
  ],
  { group: 'mazeBuffGroup' },
);
