import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2031, name: '贈送友情晶玉', max: 30 },
  { id: 2032, name: '領取友情晶玉', max: 20 },
  { id: 2160, name: '跨服發言', max: 0 }, // counts upwards
]);
