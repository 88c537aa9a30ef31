import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'sound'>>([
  { id: 9016, url: 'bell_soft' },
  { id: 9017, url: 'finish_great', lightenMusic: true },
]);
