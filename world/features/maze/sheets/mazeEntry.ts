/*
 * Introduces the first maze, under the maze's own id.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'mazeEntry'>>(
  [
    {
      id: 2001,
      desc: '蘆葦深處，水路一夜改道。<br>穿過<#g>兩層<#n>浮洲，找到<#o>傳送陣<#n>便能歸來。<br>輕點地面前行，按住不放可一路跟著手指走。',
    },
  ],
  { id: 'maze' },
);
