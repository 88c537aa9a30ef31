import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row } from '../../sheets';
import { times } from '../item/things';
import { PROTAGONIST } from '../warrior/heroes';
import { pushWarrior } from '../warrior/warriors';
import { apparels, BODY, levels, WEAPON } from './apparels';

declare module '../../game/profile' {
  interface Profile {
    bodyApparel: number;
    weaponApparel: number;
    /** In which of its two lights he wears the weapon. */
    weaponLight: number;
  }
}

const LEVEL = 40651;
const WORN = 40652;
const TURNED_INTO = 1434;
const APPAREL_ITEM = 339;
const TOP = levels.length;

const looks = Object.fromEntries(apparels.map((one) => [one.name, one]));
/** What somebody who has played for long can put on, and what waits in his bag to be activated. */
const [PLAIN, BRIGHT, ROBE] = [looks.驚鴻, looks.摘星, looks.青蘿];
const HELD = [looks.照夜, looks.緋雲];

/** Look → its level. */
const levelsOf = area(
  'apparels',
  ({ practised }): Record<number, number> => (practised ? { [PLAIN.id]: 1, [BRIGHT.id]: TOP, [ROBE.id]: 1 } : {}),
);

const fieldOf = (type: number) => (type === BODY ? 'bodyApparel' : 'weaponApparel');

function wear(player: Player, type: number, id: number, light = 1) {
  const { profile } = player;
  profile[fieldOf(type)] = id;
  if (type === WEAPON) profile.weaponLight = light;
  const { bodyApparel, weaponApparel, weaponLight } = profile;
  player.push(WORN, { bodyApparel, weaponApparel, weaponLight });
}

function setLevel(player: Player, templateId: number, level: number) {
  levelsOf(player)[templateId] = level;
  pushWarrior(player, PROTAGONIST);
  player.push(LEVEL, { templateId, level });
}

/** The protagonist's looks. */
export default remote({
  methods: {
    changeApparel: takes([int, int], (player, id, light) => {
      const { type = 0, lightAssets } = needRow('apparel', id);
      if (!levelsOf(player)[id]) player.refuse('外觀尚未啟動');
      if (light !== 1 && !(light === 2 && lightAssets && levelsOf(player)[id] === TOP)) player.refuse('該光效尚未開啟');
      wear(player, type, id, light);
    }),

    takeOff: takes([int], (player, type) => {
      if (![BODY, WEAPON].includes(type)) player.refuse('外觀不存在');
      wear(player, type, 0);
    }),

    upgrade: takes([int], (player, id) => {
      const level = levelsOf(player)[id] ?? player.refuse('外觀尚未啟動');
      const { consumeNum } = row('apparelLevel', id, level + 1) ?? player.refuse('已進階至最高');
      player.bag.take([{ id: apparels.find((one) => one.id === id)!.materialId, num: consumeNum! }]);
      setLevel(player, id, level + 1);
    }),
  },

  profile: () => ({ bodyApparel: 0, weaponApparel: 0, weaponLight: 1 }),
  areas: (player) => ({ apparelData: { levels: { ...levelsOf(player) } } }),

  itemUses: {
    [APPAREL_ITEM](player, { target = 0, awards = [] }, num) {
      if (levelsOf(player)[target]) {
        player.bag.give(times(awards, num), true);
        player.push(TURNED_INTO, times(awards, num));
      } else setLevel(player, target, needRow('apparel', target).initLevel!);
      return true;
    },
  },

  attributes(add, player, { templateId }) {
    if (templateId !== PROTAGONIST) return;
    for (const [id, level] of Object.entries(levelsOf(player))) add(row('apparelLevel', Number(id), level));
  },

  playerOwns: {
    ...Object.fromEntries(apparels.map((one) => [one.itemId, HELD.includes(one) ? 1 : 0])),
    [PLAIN.materialId]: 15,
  },
});
