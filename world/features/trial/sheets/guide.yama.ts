/*
 * Holds three guide lines: for the tree's guards, its boss and its shop.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'guide'>>([
  { id: 27004, text: '神樹的守衛不會下來，<#c>上去會會他<#n>。' },
  { id: 27104, text: '首領就在樹下，<#c>打得越痛，賞得越多<#n>。' },
  { id: 27204, text: '樹葉能換不少好東西，<#c>進去看看<#n>。' },
]);
