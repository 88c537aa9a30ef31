import { JADE } from '@/conf/goods';
import { area, shared } from '../../game/area';
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import type { World } from '../../game/World';
import { needRow, rowsOf } from '../../sheets';
import { always, Ladder } from '../activity/blocks';
import { renew } from '../quests/quests';
import { bounties, DAY, PASS_EXPERIENCE, SEASON, WEEK } from './bounties';

const QUESTS_LISTED = 3605;
const CHANGED = 50171;
const RECEIVED = 50172;
const LEVELS_BOUGHT = 50173;
const HIGH_BOUGHT = 50174;

const SEASON_MS = 28 * 86_400_000;
const { id: templateId, price = 0, levelExp = 0, levelPrice = 0 } = needRow('battlePass', 1);
const MAX_LEVEL = Number(needRow('constant', 5003).value);
const HIGH_LEVELS = Number(needRow('constant', 5005).value);

const seasonOf = shared('battlePassSeason', ({ clock }) => ({ serial: 1, stopTime: clock.dayStart() + SEASON_MS }));
/** `rounds`: for which day, week and season he has the quests of each group. */
const passOf = area('battlePass', () => ({ exp: 0, rounds: {} as Record<number, number> }));

const levelOf = (player: Player) => 1 + Math.floor(passOf(player).exp / levelExp);

const track = new Ladder(always, 'battlePassTrack', {
  rungs: rowsOf('battlePassLevel').map(({ level = 0, baseAward = [], highAward }) => ({
    id: level,
    need: level,
    awards: baseAward,
    paidAwards: highAward,
  })),
  measure: levelOf,
});

function receivedOf(player: Player) {
  const { taken, paidTaken } = track.of(player);
  return { baseReceives: [...taken], highReceives: [...paidTaken] };
}

const recordOf = (player: Player) => ({
  templateId,
  stopTime: seasonOf(player.world).stopTime,
  buyHigh: track.of(player).isPaid,
  battlePassLevel: levelOf(player),
  battlePassExp: passOf(player).exp % levelExp,
  ...receivedOf(player),
});

function gain(player: Player, exp: number, code: typeof CHANGED | typeof LEVELS_BOUGHT | typeof HIGH_BOUGHT = CHANGED) {
  const pass = passOf(player);
  pass.exp = Math.max(0, Math.min((MAX_LEVEL - 1) * levelExp, pass.exp + exp));
  player.push(code, recordOf(player));
}

function beginSeason(world: World) {
  const season = seasonOf(world);
  Object.assign(season, { serial: season.serial + 1, stopTime: world.clock.dayStart() + SEASON_MS });
}

/** Begins anew whatever belongs to a day, a week or a season that is over. */
function catchUp(player: Player) {
  const { world } = player;
  if (seasonOf(world).stopTime <= world.clock.now()) beginSeason(world);
  const pass = passOf(player);
  const rounds = { [DAY]: world.clock.dayStart(), [WEEK]: world.clock.weekStart(), [SEASON]: seasonOf(world).serial };
  const isNewSeason = (pass.rounds[SEASON] ?? rounds[SEASON]) !== rounds[SEASON];
  const due = bounties.filter(([, group]) => isNewSeason || pass.rounds[group] !== rounds[group]);
  pass.rounds = rounds;
  if (due.length)
    player.push(
      QUESTS_LISTED,
      due.map(([id]) => ({ ...renew(player, id) })),
    );
  if (!isNewSeason) return;
  Object.assign(track.of(player), { taken: [], paidTaken: [], isPaid: false });
  gain(player, -pass.exp);
}

/** The bounty pass. */
export default remote({
  today: each('receiveLevelAward', [5, 6, 7]),

  methods: {
    receiveLevelAward: takes([int], (player, level) => {
      const awards = track.claim(player, level);
      player.push(RECEIVED, { ...receivedOf(player), awards });
    }),

    buyLevel: takes([count], (player, num) => {
      if (levelOf(player) + num > MAX_LEVEL) player.refuse('懸賞令已滿級');
      player.bag.take([{ id: JADE, num: num * levelPrice }]);
      gain(player, num * levelExp, LEVELS_BOUGHT);
    }),
  },

  arrive: catchUp,
  daily: catchUp,
  areas: (player) => ({ battlePassData: recordOf(player) }),
  valueItems: { [PASS_EXPERIENCE]: { count: (player) => passOf(player).exp, add: (player, num) => gain(player, num) } },
  paidGoods: { [price]: track.paidTrack((player) => gain(player, HIGH_LEVELS * levelExp, HIGH_BOUGHT)) },

  once: {
    beginBattlePass(player) {
      if (!player.practised) return;
      passOf(player).exp = 640;
      track.of(player).taken = [1, 2, 3, 4];
    },
  },

  switches: { '懸賞令經驗增加 (n)': (player, exp) => gain(player, Number(exp) || levelExp) },
  worldSwitches: {
    結束本期懸賞令(world) {
      beginSeason(world);
      for (const role of world.roles) catchUp(role);
    },
  },
});
