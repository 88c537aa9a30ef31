import { JADE } from '@/conf/goods';
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { each } from '../../game/today';
import { needRow, rowsOf } from '../../sheets';
import { giveQuests, Ladder } from '../activity/blocks';
import { PASS_EXPERIENCE, PASS_QUESTS } from './hunt';
import { hunt } from './mines';

const RECEIVED = 44040;
const LEVELS_BOUGHT = 44041;
const HIGH_BOUGHT = 44042;
const CHANGED = 44043;

const HIGH_PASS = 5201;
const RULE = 7505;
const [MAX_LEVEL, LEVEL_EXP, HIGH_LEVELS, LEVEL_PRICE] = [6803, 6804, 6805, 6806].map((id) =>
  Number(needRow('constant', id).value),
);
/** One who has played for long has come so far, and taken what the first levels bring. */
const PRACTISED = { exp: 1240, taken: [1, 2, 3, 4, 5, 6, 7, 8, 9] };

const passOf = hunt.area('openPass', () => ({ exp: 0 }));
const levelOf = (player: Player) => Math.floor(passOf(player).exp / LEVEL_EXP);

const track = new Ladder(hunt, 'openPassTrack', {
  rungs: rowsOf('openWeaponPassLevel')
    .filter(({ level = 0 }) => level <= MAX_LEVEL)
    .map(({ level = 0, baseAward = [], highAward }) => ({
      id: level,
      need: level,
      awards: baseAward,
      paidAwards: highAward,
    })),
  measure: levelOf,
  lapses: RULE,
});
giveQuests(hunt, { type: PASS_QUESTS, daily: true, lapses: RULE });

export function passRecordOf(player: Player) {
  const { taken, paidTaken, isPaid } = track.of(player);
  return {
    openWeaponPassLevel: levelOf(player),
    openWeaponPassExp: passOf(player).exp % LEVEL_EXP,
    openWeaponPassBaseReceives: [...taken],
    openWeaponPassHighReceives: [...paidTaken],
    buyHighOpenWeaponPass: isPaid,
  };
}

const answerOf = (player: Player, awardList: Goods[]) => ({
  passBaseReceives: [...track.of(player).taken],
  passHighReceives: [...track.of(player).paidTaken],
  passLevel: levelOf(player),
  awardList,
});

function rise(player: Player, exp: number) {
  const pass = passOf(player);
  pass.exp = Math.max(0, Math.min(MAX_LEVEL * LEVEL_EXP, pass.exp + exp));
}

function gain(player: Player, exp: number) {
  rise(player, exp);
  player.push(CHANGED, { passExp: passOf(player).exp % LEVEL_EXP, passLevel: levelOf(player) });
}

/** A purchase hands out all that waits. */
const payDue = (player: Player) => (track.due(player).length ? track.claimAll(player).awards : []);

/** The pass of the hunt for the divine weapon. */
export default remote({
  today: each('receiveLevelPassAward', [10, 11, 12]),

  methods: {
    receiveLevelPassAward: takes([int], (player, level) => {
      const awards = track.claim(player, level);
      player.push(RECEIVED, answerOf(player, awards));
    }),

    buyPassLevel: takes([count], (player, num) => {
      hunt.need(player);
      if (levelOf(player) + num > MAX_LEVEL) player.refuse('懸賞令已滿級');
      player.bag.take([{ id: JADE, num: num * LEVEL_PRICE }]);
      rise(player, num * LEVEL_EXP);
      player.push(LEVELS_BOUGHT, answerOf(player, payDue(player)));
    }),
  },

  valueItems: { [PASS_EXPERIENCE]: { count: (player) => passOf(player).exp, add: gain } },

  paidGoods: {
    [HIGH_PASS]: track.paidTrack((player) => {
      rise(player, HIGH_LEVELS * LEVEL_EXP);
      player.push(HIGH_BOUGHT, { ...answerOf(player, payDue(player)), buyHighPass: true });
    }),
  },

  once: {
    beginOpenPass(player) {
      if (!player.practised) return;
      passOf(player).exp = PRACTISED.exp;
      track.of(player).taken = [...PRACTISED.taken];
    },
  },

  switches: { '開鋒懸賞經驗增加 (n)': (player, exp) => gain(player, Number(exp) || LEVEL_EXP) },
});
