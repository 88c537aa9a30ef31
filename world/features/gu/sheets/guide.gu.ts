/*
 * Holds two guide texts, on the first breeding and its gu.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'guide'>>([
  { id: 25207, text: '第一次培育，<#c>馬上就能完成<#n>。' },
  { id: 25304, text: '新的靈蠱來了，<#c>收下牠們<#n>吧。' },
]);
