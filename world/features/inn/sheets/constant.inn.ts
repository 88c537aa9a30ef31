import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 2801, value: '10' }, // gratuities on one table
  { id: 2803, value: '30#5' }, // chance in %, and most troubles of the inn
  { id: 2806, value: '600' }, // seconds until a takeout order is late
  { id: 2807, value: '1200' }, // seconds until a takeout order is lost
  { id: 2808, value: '3600_14400' }, // seconds that a shout adds, and the most
  { id: 2809, value: '39600000_50400000' }, // meal time, ms of the day
  { id: 2811, value: '5' }, // copper draws of the inn
  { id: 2812, value: '1.2' }, // rise of the copper draw's price
  { id: 2813, value: '10000110' }, // quest that opens the inn's second grade
]);
