import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'sound'>>([
  { id: 9211, url: 'hit_paper' },
  { id: 9212, url: 'boom_ink' },
  { id: 9213, url: 'drum_start_boss' },
  { id: 9214, url: 'coin_catch' },
  { id: 9215, url: 'fire_blade' },
  { id: 9216, url: 'star_charge' },
  { id: 9221, url: 'tap_tile' },
  { id: 9222, url: 'star_set' },
  { id: 9223, url: 'turn_tiles' },
  { id: 9217, url: 'hurt_hero' },
]);
