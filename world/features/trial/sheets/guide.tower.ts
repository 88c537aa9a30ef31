/*
 * Holds three guide lines for the tower, the first bound to feature 1005010202.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'guide'>>([
  { id: 12204, text: '這座塔很高，<#c>先上第一層<#n>看看。', count: 1, feature: 1005010202 },
  { id: 12205, text: '守門的就在裡面，<#c>點這裡<#n>。' },
  { id: 12206, text: '看清楚對手，<#c>再動手<#n>。' },
]);
