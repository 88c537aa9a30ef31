import { type RowOf, sheet } from '../../../game/sheet';

/** For a first look at dreams to come. */
export default sheet<RowOf<'dreamInfoPreview'>>(
  [
    {
      id: 1,
      name: '磨坊主人',
      awards: [{ id: 10100001, num: 20 }],
      desc: '石七推了二十年的磨，從沒問過磨盤累不累。<br>這一夜，磨盤先開了口。<br>完成主線<#g>下一程<#n>後可以入夢。',
    },
    {
      id: 2,
      name: '鵝的十年',
      awards: [{ id: 10100011, num: 2000 }],
      desc: '十年前，渡口來了一隻不識字的鵝。<br>帳本的第一頁，記的是誰欠了誰？<br>這場夢<#o>還在路上<#n>。',
    },
  ],
  { awards: 'item' },
);
