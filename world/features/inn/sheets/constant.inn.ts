import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 2801, value: '3' }, // gratuities on one table
  { id: 2803, value: '80#6' }, // % of the chairs from which on no guest comes, and seconds between two guests
  { id: 2806, value: '600000' }, // ms within which a takeout is quick
  { id: 2807, value: '1200000' }, // ms after which a takeout is given up
  { id: 2808, value: '3600_14400' }, // seconds that a shout adds, and the most
  { id: 2809, value: '1500_3000' }, // ms between two guests while hawking lasts
  { id: 2811, value: '5' }, // copper draws of the inn
  { id: 2812, value: '1.2' }, // rise of the copper draw's price
  { id: 2813, value: '10000110' }, // quest that opens the inn's second grade
]);
