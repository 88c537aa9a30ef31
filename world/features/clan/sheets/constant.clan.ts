import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 1801, value: '20' }, // applications that a clan keeps
  { id: 1804, value: '500' }, // jade for founding a clan
  { id: 1805, value: '500' }, // jade for a new name
  { id: 1807, value: '5' }, // the first founders, who get a gift
  { id: 1809, value: '3' }, // clans that one can apply to at a time
  { id: 1813, value: '3' }, // openings of the clan's forest in a week
  { id: 1816, value: '4' }, // beasts that a clan shows
  { id: 1818, value: '50' }, // entries of a clan's record
  { id: 1821, value: '12' }, // hours a fallen member rests
]);
