import { skins } from '@/component/layout/skins';
import { addresses, buildAddress, partAddresses } from '@/conf/addresses';

const numbers = [
  'yellow_88',
  'orange_white_52',
  'red_yellow_36',
  'white_green_40',
  'yellow_brown_34_small',
  'brown_36',
];
const backgrounds = [
  'major_bg',
  'daily_bg',
  'lottery_meet_bg',
  'rank_top3_bg',
  'common_bg',
  'demon_boss_bg',
  'fish_game_bg',
];

/** Addresses that show each kind of picture, for the contact sheets and the tests. */
export const samples: Record<string, string[]> = {
  skins: Object.keys(skins).map((name) => `ui/kit/${name}.png`),
  numbers: numbers.map((style) => `ui/number/${style}.png`),
  backgrounds: backgrounds.map((name) => `ui/bg/${name}.jpg`),
  people: Array.from({ length: 24 }, (_, id) => `head/role/${id}.png`),
  figures: ['hero_3', 'hero_8', 'brute_2', 'serpent_4', 'weaver_5', 'wraith_1', 'gu_3'].flatMap((name) =>
    ['stand', 'run', 'attack', 'dead'].map((action) => `role/${name}/${action}_1.png`),
  ),
  effects: ['strengthen_succ', 'upgrade_succ', 'skill_ice', 'skill_fire', 'buff_zhiliao', 'card_light'].map(
    (key) => `effect/${key}.png`,
  ),
  maps: ['forest_day', 'river_dusk', 'inn', 'maze_1', 'pveworld'].map((name) => `map/${name}/thumb.png`),
  // One for each builder of the client.
  builders: Object.values({ ...addresses, ...partAddresses }).map((pattern) => buildAddress(pattern, [3, 2, 1])),
};
