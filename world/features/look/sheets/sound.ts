import { type RowOf, sheet } from '../../../game/sheet';

/** Music begins with "music_"; every name gives a sound of its own. */
export default sheet<RowOf<'sound'>>([
  { id: 1, url: 's_zem1_06_yunguhefeng' },
  { id: 101, url: 'music_town' },
  { id: 102, url: 'music_river' },
  { id: 103, url: 'music_inn' },
  { id: 104, url: 'music_maze' },
  { id: 105, url: 'music_festival' },
  { id: 201, url: 'music_fight' },
  { id: 202, url: 'music_boss_fight' },
  { id: 9001, url: 'page_open', lightenMusic: true },
  { id: 9003, url: 'drum_start' },
  { id: 9004, url: 'drop' },
  { id: 9005, url: 'hit_seal' },
  { id: 9007, url: 'award_get', lightenMusic: true },
  { id: 9010, url: 'finish_great', lightenMusic: true },
  { id: 9011, url: 'page_turn' },
]);
