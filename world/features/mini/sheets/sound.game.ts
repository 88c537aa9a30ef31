import { type RowOf, sheet } from '../../../game/sheet';

/** Of the small games. */
export default sheet<RowOf<'sound'>>([
  { id: 106, url: 'music_tiles' },
  { id: 9111, url: 'select_piece' },
  { id: 9112, url: 'tap_piece' },
  { id: 9113, url: 'back_piece' },
  { id: 9121, url: 'open_creel' },
  { id: 9122, url: 'item_pair' },
  { id: 9123, url: 'cancel_pair' },
  { id: 9124, url: 'page_creels' },
  { id: 9131, url: 'stroke' },
  { id: 9132, url: 'lose_stroke' },
]);
