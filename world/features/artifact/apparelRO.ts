import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row } from '../../sheets';
import { PROTAGONIST } from '../warrior/heroes';
import { pushWarrior } from '../warrior/warriors';
import { apparels, BODY, WEAPON } from './apparels';

declare module '../../game/profile' {
  interface Profile {
    bodyApparel: number;
    weaponApparel: number;
  }
}

const LEVEL = 40651;
const WORN = 40652;
const APPAREL_ITEM = 339;

const [, , , , , , HELD_WEAPON, , HELD_BODY] = apparels;

/** Look → its level. */
const levelsOf = area('apparels', ({ practised }): Record<number, number> => (practised ? { 1002: 1, 2001: 1 } : {}));

const fieldOf = (type: number) => (type === BODY ? 'bodyApparel' : 'weaponApparel');

function wear(player: Player, type: number, id: number) {
  const { profile } = player;
  profile[fieldOf(type)] = id;
  player.push(WORN, { bodyApparel: profile.bodyApparel, weaponApparel: profile.weaponApparel });
}

/** The protagonist's looks. */
export default remote({
  methods: {
    changeApparel: takes([int, int], (player, id, light) => {
      if (!levelsOf(player)[id]) player.refuse('外觀尚未啟動');
      if (light !== 1) player.refuse('該光效尚未開啟');
      wear(player, needRow('apparel', id).type!, id);
    }),

    takeOff: takes([int], (player, type) => {
      if (![BODY, WEAPON].includes(type)) player.refuse('外觀不存在');
      wear(player, type, 0);
    }),
  },

  profile: () => ({ bodyApparel: 0, weaponApparel: 0 }),
  areas: (player) => ({ apparelData: { levels: { ...levelsOf(player) } } }),

  itemUses: {
    [APPAREL_ITEM](player, { target = 0 }) {
      const levels = levelsOf(player);
      if (levels[target]) return false;
      levels[target] = needRow('apparel', target).initLevel!;
      pushWarrior(player, PROTAGONIST);
      player.push(LEVEL, { templateId: target, level: levels[target] });
      return true;
    },
  },

  attributes(add, player, { templateId }) {
    if (templateId !== PROTAGONIST) return;
    for (const [id, level] of Object.entries(levelsOf(player))) add(row('apparelLevel', Number(id), level));
  },

  playerOwns: Object.fromEntries(apparels.map((one) => [one.itemId, one === HELD_WEAPON || one === HELD_BODY ? 1 : 0])),
});
