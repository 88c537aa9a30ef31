import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'guide'>>([{ id: 1021001, text: '點這裡<#c>匹配對手<#n>。' }]);
