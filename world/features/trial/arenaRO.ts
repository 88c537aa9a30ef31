import type { FightResultAction } from '@/model/meta/fight/FightAction';
import type { ArenaRecord } from '@/model/meta/trial/ArenaData';
import { HOUR } from '@/utils/spans';
import { between, random } from '../../art/draw';
import { area } from '../../game/area';
import { int, text } from '../../game/args';
import { personOf, playerOf, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { row } from '../../sheets';
import { openFight } from '../fight/fights';
import { progress } from '../quests/quests';
import { areaBestOf } from './arenaRO.area';
import { ARENA, ATTEMPTS, defendersOf, entryOf, ladderOf, overtake, rankOf } from './ladder';
import { paysRanks } from './rankAwards';

const TARGET_GONE = 3401;
const PLAYERS = 3402;
const RECORDS = 3403;
const SWEPT = 3404;
const TARGET_BUSY = 3405;
const BOUGHT = 3406;
const RANK_CHANGED = 3407;
const JOINED = 3408;
/** By the ladder whose rank is paid. */
const RANK_AWARDED = { 1: 3409, 2: 3410 } as const;

/** The ladder between the servers. */
const AREA = 2;
const FEATURE = 10050101;
const [JADE, COPPER, TOKEN] = [10100001, 10100011, 10100051];
const AWARDS = [
  { id: TOKEN, num: 20 },
  { id: COPPER, num: 2000 },
];
const [ATTACKED, DEFENDED] = [0, 1];
const FIRST_RANK = 25;
const LINES = 5;
const KEPT_RECORDS = 20;

const arenaOf = area('arena', () => ({
  /** Fights so far, and the best rank; 0 before the first. */
  count: 0,
  best: 0,
  records: [] as ArenaRecord[],
  /** How often the opponents were asked for. */
  draws: 0,
  isTargetBusy: false,
}));

const ownRank = ({ world, profile }: Player) => rankOf(world, profile.id);
const receivedOf = ({ profile }: Player): number[] => (profile.commonData.arenaRankReceiveds ??= []);

/** Three better ranks, the player's own and a weaker one, as far as there are such. The better ones are others each time. */
function sendPlayers(player: Player) {
  const { world } = player;
  const own = ownRank(player);
  const r = random(`arena${arenaOf(player).draws++}`);
  const gaps = [Math.round(between(r, 5, 8)), Math.round(between(r, 2, 4)), 1];
  const wanted = [
    own,
    ...gaps.map((gap) => own - gap),
    own + 1,
    own - 2,
    own - 3,
    own + 2,
    own + 3,
    own + 4,
    own - 4,
    own - 5,
  ];
  const entries = (ranks: number[]) => ranks.flatMap((rank) => entryOf(world, rank) ?? []);
  const playerList = entries([...new Set(wanted)])
    .slice(0, LINES)
    .sort((a, b) => a.rank - b.rank);
  player.push(PLAYERS, { arenaRank: own, playerList, top3: entries([1, 2, 3]) });
}

/** Whom the player means, if he still holds that rank. */
function targetOf(player: Player, rank: number, name: string) {
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  const target = entryOf(player.world, rank);
  if (target?.name !== name) return player.refuse([TARGET_GONE]);
  if (target.id === player.profile.id) player.refuse('不能挑戰自己');
  if (player.counter(ATTEMPTS).left <= 0) player.refuse('次數不足');
  return target;
}

function attack(player: Player, rank: number, name: string) {
  const { id } = targetOf(player, rank, name);
  if (!arenaOf(player).isTargetBusy)
    return openFight(player, ARENA, id, { name, enemies: defendersOf(player.world, id) });
  // A refusal would take back the end of it.
  arenaOf(player).isTargetBusy = false;
  player.push(TARGET_BUSY);
}

function fastAttack(player: Player, rank: number, name: string) {
  targetOf(player, rank, name);
  if (rank < ownRank(player)) player.refuse('只能掃蕩排名較低的對手');
  countFight(player);
  player.bag.give(AWARDS);
  player.push(SWEPT, { awards: AWARDS });
}

function countFight(player: Player) {
  player.counter(ATTEMPTS).spend();
  progress(player, 'arenaFight');
  const state = arenaOf(player);
  if (state.count++ > 0) return;
  state.best = ladderOf(player.world).ids.push(player.profile.id);
  player.push(JOINED, { arenaRank: state.best, arenaCount: state.count });
}

/** A winner from below takes the other one's rank. Both hear of it, as far as somebody plays them. */
function settle({ world }: Player, attacker: number, defender: number, won: boolean) {
  const changeValue = won ? overtake(ladderOf(world).ids, attacker, defender) : 0;
  const tell = (id: number, other: number, type: number, isWinner: boolean) => {
    const player = playerOf(world, id);
    if (!player) return;
    const record = { type, result: isWinner ? 1 : 0, targetName: personOf(world, other)!.name, changeValue };
    const state = arenaOf(player);
    state.records = [...state.records, { ...record, time: world.clock.now() }].slice(-KEPT_RECORDS);
    if (changeValue) player.push(RANK_CHANGED, rankOf(world, id));
  };
  tell(attacker, defender, ATTACKED, won);
  tell(defender, attacker, DEFENDED, !won);
}

function decide(player: Player, defender: number, won: boolean): Partial<FightResultAction> {
  countFight(player);
  const oldRank = ownRank(player);
  settle(player, player.profile.id, defender, won);
  const rank = ownRank(player);
  const state = arenaOf(player);
  const rise = Math.max(0, state.best - rank);
  state.best -= rise;
  const extraAwardList = [
    { id: JADE, num: 10 * rise },
    { id: TOKEN, num: 5 * rise },
  ];
  return { oldRank, rank, reliableList: won ? AWARDS : [], extraAwardList: rise ? extraAwardList : [] };
}

function receiveArenaRankAward(player: Player, id: number) {
  const { type, ceilRank = 0, awards = [] } = row('arenaRankTarget', id) ?? player.refuse('獎勵不存在');
  const { count, best } = arenaOf(player);
  const reached = type === AREA ? areaBestOf(player) : count && best;
  if (!reached || (ceilRank >= 0 && reached > ceilRank)) player.refuse('尚未達到該段位');
  if (receivedOf(player).includes(id)) player.refuse('獎勵已領取');
  receivedOf(player).push(id);
  player.bag.give(awards);
  player.push(RANK_AWARDED[type === AREA ? AREA : 1], id);
}

/** Who has played for long has a rank, the first of its awards, and a record of each kind. */
function takeRank(player: Player) {
  if (!player.practised) return;
  const { world, profile } = player;
  const { ids } = ladderOf(world);
  // Who comes later doesn't push him down.
  const rank = ids.findIndex((id, i) => i >= FIRST_RANK - 1 && !playerOf(world, id)) + 1;
  ids.splice(rank - 1, 0, profile.id);
  const records = [0, 1, 2, 3].map((i) => ({
    type: i % 2,
    result: i < 2 ? 1 : 0,
    targetName: residents[4 + 2 * i].name,
    changeValue: [6, 0, 0, 2][i],
    time: world.clock.now() - [1, 30, 5, 9][i] * HOUR,
  }));
  Object.assign(arenaOf(player), { count: 40, best: rank, records });
  receivedOf(player).push(101);
}

export default remote({
  today: each('receiveArenaRankAward', [102, 103, 201, 202]),
  start: paysRanks(1, '競技場', (world) => ladderOf(world).ids),

  methods: {
    getPlayerList: sendPlayers,
    getRecordList: (player) => player.push(RECORDS, arenaOf(player).records),
    attack: takes([int, text], attack),
    fastAttack: takes([int, text], fastAttack),
    buyCount: takes([int], (player, count) => {
      if (count < 1) player.refuse('購買次數有誤');
      player.counter(ATTEMPTS).buy(count);
      player.push(BOUGHT);
    }),
    receiveArenaRankAward: takes([int], receiveArenaRankAward),
  },
  once: { arenaRank: takeRank },
  areas(player) {
    const { count, best } = arenaOf(player);
    return { arenaData: { arenaCount: count, arenaRank: ownRank(player), bestRank: best || ownRank(player) } };
  },
  fights: {
    // The console also opens this kind against somebody who is nobody.
    [ARENA]: {
      result: (player, { defender }, won) =>
        personOf(player.world, defender!.playerId!) ? decide(player, defender!.playerId!, won) : {},
    },
  },
  switches: {
    對手忙碌: (player) => {
      arenaOf(player).isTargetBusy = true;
    },
    對手易位: (player) => {
      const { ids } = ladderOf(player.world);
      const above = ids.slice(0, ownRank(player) - 1);
      ids.splice(0, above.length, ...above.slice(1), ...above.slice(0, 1));
    },
    競技場落敗於人: (player) => {
      const below = entryOf(player.world, ownRank(player) + 3) ?? player.refuse('身後沒有對手');
      settle(player, below.id, player.profile.id, true);
    },
    用盡競技次數: (player) => player.counter(ATTEMPTS).spend(player.counter(ATTEMPTS).left),
  },
});
