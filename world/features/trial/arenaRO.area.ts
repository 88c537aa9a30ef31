import type { FightResultAction } from '@/model/meta/fight/FightAction';
import type { FightTeamRecord } from '@/model/meta/fight/FightTeam';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import type { AreaArenaPlayerRecord } from '@/model/meta/tournament/AreaArenaPlayer';
import type { ArenaRecord } from '@/model/meta/trial/ArenaData';
import { HOUR } from '@/utils/spans';
import { between, random } from '../../art/draw';
import { area, shared } from '../../game/area';
import { int, listOf, text } from '../../game/args';
import { personOf, playerOf, residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { World } from '../../game/World';
import { areaActivity } from '../activity/blocks';
import { type Cells, powerOf } from '../fight/fightLineup';
import { openFight } from '../fight/fights';
import { dealTeams, readTeams, teamRecord } from '../fight/teams';
import { progress } from '../quests/quests';
import { ownWarriors } from '../warrior/warriors';
import { ATTEMPTS, defendersOf, entryOf, firstOrder, numbered, overtake, rankOf, serverOf } from './ladder';
import { paysRanks } from './rankAwards';

const TARGET_GONE = 3401;
const TARGET_BUSY = 3405;
const PLAYERS = 21051;
const OTHER_PLAYERS = 21052;
const SAVED = 21053;
const MOVED = 21054;
const PLAYER_CHANGED = 21055;
const BEST_RANK = 21057;
const TEAMS = 21058;
const BEST = 21059;
const TOO_FEW_HEROES = 21060;
const RECORDS = 21061;
const SAVED_BEFORE_ORDER = 21062;
const SERVER_OFFLINE = 21063;

const AREA_ARENA = 19;
const FEATURE = 10050104;
const TEAM_TYPE = 19;
const TEAM_COUNT = 3;
const OPPONENTS = 5;
const LISTED = 20;
const KEPT_RECORDS = 20;
const FIRST_RANK = 40;
const [ATTACKED, DEFENDED] = [0, 1];
const [VICTORY, DEFEAT] = [20, 4];
const AWARDS = [
  { id: 10100051, num: 40 },
  { id: 10100011, num: 4000 },
];

const season = areaActivity(1002);

season.on({ leave: endSeason });

const idsOf = (world: World) => ladderOf(world).ids;
const ladderOf = shared('areaArena', () => ({ ids: firstOrder() }));

const arenaOf = area('areaArena', () => ({
  /** As he has arranged them; null: nobody has. */
  teams: null as Cells[] | null,
  /** 0 before he has come for the first time. */
  best: 0,
  records: [] as ArenaRecord[],
  /** The ids of his opponents, and how often there were others. */
  targets: [] as number[],
  draws: 0,
  count: 0,
  winCount: 0,
  score: 0,
  /** How his last season has ended, until he has seen it. */
  summary: null as { count: number; winCount: number; score: number; rank: number } | null,
  isTargetBusy: false,
  isOffline: false,
}));

/** The best cross-server rank that he has ever had. */
export const areaBestOf = (player: Player) => arenaOf(player).best;

const ownRank = ({ world, profile }: Player) => rankOf(world, profile.id, idsOf(world));

/** Without an arrangement of his own, his heroes are dealt out by their power. */
const teamsOf = (player: Player): Cells[] => arenaOf(player).teams ?? dealTeams(player, TEAM_TYPE, TEAM_COUNT);

const teamsFor = (player: Player): FightTeamRecord =>
  teamRecord(player, AREA_ARENA, teamsOf(player), { playerId: player.profile.id, name: player.profile.name });

/** Each team of somebody who defends his rank. */
function rivalsOf(world: World, profileId: number): FightWarriorRecord[][] {
  const player = playerOf(world, profileId);
  return Array.from({ length: TEAM_COUNT }, (_, team) =>
    player
      ? numbered(teamsFor(player).formationList![team].warriorList!, profileId, team)
      : defendersOf(world, profileId, team),
  );
}

/** His power is that of all his teams. */
function recordOf(world: World, rank: number, attacklocked = false): AreaArenaPlayerRecord[] {
  const entry = entryOf(world, rank, idsOf(world));
  if (!entry) return [];
  const fc = powerOf(rivalsOf(world, entry.id).flat());
  return [{ ...entry, fc, sid: serverOf(world, entry.id), attacklocked }];
}

/** Who comes for the first time stands behind the last. */
function enter(player: Player) {
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  season.need(player);
  const ids = idsOf(player.world);
  const { id } = player.profile;
  const state = arenaOf(player);
  if (!ids.includes(id)) ids.push(id);
  if (state.best) return;
  state.best = ownRank(player);
  sendBest(player);
}

function sendBest(player: Player) {
  const { best, summary } = arenaOf(player);
  if (best) player.push(BEST_RANK, { rank: best, ...(summary && { arenaSeason: summary }) });
}

/** Five who stand before him, the farthest first; near the top also some from behind. */
function drawTargets(player: Player) {
  const { world } = player;
  const state = arenaOf(player);
  const own = ownRank(player);
  const r = random(`area arena${player.profile.id} ${state.draws++}`);
  const gaps = [between(r, 14, 18), between(r, 9, 12), between(r, 5, 8), between(r, 2, 4), 1].map(Math.round);
  const wanted = [...gaps.map((gap) => own - gap), ...[1, 2, 3, 4, 5, 6].flatMap((gap) => [own - gap, own + gap])];
  const ranks = [...new Set(wanted)].filter((rank) => entryOf(world, rank, idsOf(world)));
  state.targets = ranks
    .slice(0, OPPONENTS)
    .sort((a, b) => a - b)
    .map((rank) => idsOf(world)[rank - 1]);
}

function ladderFor(player: Player) {
  const { world } = player;
  const { targets, isTargetBusy } = arenaOf(player);
  const playerList = targets.flatMap((id, i) => recordOf(world, rankOf(world, id, idsOf(world)), isTargetBusy && !i));
  return { myRank: ownRank(player), playerList };
}

function sendPlayers(player: Player) {
  enter(player);
  if (!arenaOf(player).targets.length) drawTargets(player);
  player.push(PLAYERS, ladderFor(player));
}

function sendOthers(player: Player) {
  enter(player);
  arenaOf(player).isTargetBusy = false;
  drawTargets(player);
  player.push(OTHER_PLAYERS, ladderFor(player));
}

const sendRanks = (player: Player) =>
  player.push(BEST, Array.from({ length: LISTED }, (_, i) => recordOf(player.world, i + 1)).flat());

function saveTeams(player: Player, text: string, code: typeof SAVED | typeof SAVED_BEFORE_ORDER) {
  arenaOf(player).teams = readTeams(player, TEAM_TYPE, TEAM_COUNT, text);
  player.push(code, teamsFor(player));
}

function changeOrder(player: Player, order: number[]) {
  const teams = teamsOf(player);
  if (order.length !== teams.length || teams.some((_, i) => !order.includes(i + 1))) player.refuse('出戰順序有誤');
  arenaOf(player).teams = order.map((place) => teams[place - 1]);
  player.push(SAVED, teamsFor(player));
}

function attack(player: Player, rank: number, name: string) {
  const { world } = player;
  const state = arenaOf(player);
  enter(player);
  const [target] = recordOf(world, rank);
  if (target?.name !== name || target.id === player.profile.id) return player.refuse([TARGET_GONE]);
  if (player.counter(ATTEMPTS).left <= 0) player.refuse('次數不足');
  if (ownWarriors(player).length < TEAM_COUNT) player.refuse([TOO_FEW_HEROES]);
  // A refusal would take back the end of it.
  if (state.isOffline) {
    state.isOffline = false;
    return player.push(SERVER_OFFLINE);
  }
  if (state.isTargetBusy && state.targets[0] === target.id) {
    state.isTargetBusy = false;
    player.push(TARGET_BUSY);
    return player.push(PLAYER_CHANGED, { ...target, attacklocked: false });
  }
  openFight(player, AREA_ARENA, target.id, { name, sid: target.sid, enemyTeams: rivalsOf(world, target.id) });
}

/** Somebody has fought him, or he somebody. */
function note(world: World, id: number, record: Omit<ArenaRecord, 'time'>) {
  const player = playerOf(world, id);
  if (!player) return;
  const state = arenaOf(player);
  state.records = [...state.records, { ...record, time: world.clock.now() }].slice(-KEPT_RECORDS);
}

function decide(player: Player, rival: number, won: boolean): Partial<FightResultAction> {
  const { world, profile } = player;
  const state = arenaOf(player);
  player.counter(ATTEMPTS).spend();
  progress(player, 'arenaFight');
  const oldRank = ownRank(player);
  const changeValue = won ? overtake(idsOf(world), profile.id, rival) : 0;
  const [attacker, defender] = [profile.id, rival].map((id) => personOf(world, id)!.name);
  note(world, profile.id, { type: ATTACKED, result: won ? 1 : 0, targetName: defender, changeValue });
  note(world, rival, { type: DEFENDED, result: won ? 0 : 1, targetName: attacker, changeValue });
  state.count++;
  state.winCount += won ? 1 : 0;
  state.score += won ? VICTORY : DEFEAT;
  const rank = ownRank(player);
  if (rank < state.best) {
    state.best = rank;
    sendBest(player);
  }
  return { oldRank, rank, reliableList: won ? AWARDS : [], extraAwardList: [] };
}

/** His season is over. Who hasn't fought in it has nothing to look back at. */
function endSeason(player: Player) {
  const state = arenaOf(player);
  const { count, winCount, score } = state;
  if (count) state.summary = { count, winCount, score, rank: ownRank(player) };
  Object.assign(state, { count: 0, winCount: 0, score: 0 });
  sendBest(player);
}

/** Who has played for long has a rank in the middle, and has fought this season. */
function takeRank(player: Player) {
  if (!player.practised) return;
  const { world, profile } = player;
  const ids = idsOf(world);
  // Who comes later doesn't push him down.
  const rank = ids.findIndex((id, i) => i >= FIRST_RANK - 1 && !playerOf(world, id)) + 1;
  ids.splice(rank - 1, 0, profile.id);
  const records = [0, 1, 2].map((i) => ({
    type: i % 2,
    result: i < 2 ? 1 : 0,
    targetName: residents[7 + 3 * i].name,
    changeValue: [5, 0, 0][i],
    time: world.clock.now() - [2, 26, 7][i] * HOUR,
  }));
  Object.assign(arenaOf(player), { best: rank, records, count: 12, winCount: 8, score: 176 });
}

export default remote({
  activities: [season],
  start: paysRanks(2, '跨服競技場', (world) => (season.isOn(world) ? idsOf(world) : [])),
  methods: {
    getAreaPlayerList: sendPlayers,
    refreshAreaPlayerList: sendOthers,
    getAreaRankList: sendRanks,
    getAreaRecordList: (player) => player.push(RECORDS, arenaOf(player).records),
    getAreaFormation: (player) => player.push(TEAMS, teamsFor(player)),
    syncAreaFormation: takes([text], (player, teams) => saveTeams(player, teams, SAVED)),
    syncAreaFormationAuto: takes([text], (player, teams) => saveTeams(player, teams, SAVED_BEFORE_ORDER)),
    changeAreaFormationOrder: takes([listOf(int)], changeOrder),
    initAreaArenaFight: takes([int, text], attack),
    clearAreaSeason(player) {
      arenaOf(player).summary = null;
    },
  },
  once: { areaArenaRank: takeRank },
  enter: sendBest,
  areas: (player) => ({
    areaArenaData: { myRank: arenaOf(player).best && ownRank(player), areaBestRank: arenaOf(player).best },
  }),
  fights: {
    [AREA_ARENA]: {
      teams: teamsOf,
      tellMove: (player, answer) => player.push(MOVED, { ...answer, ...teamsFor(player) }),
      // The console also opens this kind against somebody who is nobody.
      result: (player, { defender }, won) =>
        personOf(player.world, defender!.playerId!) ? decide(player, defender!.playerId!, won) : {},
    },
  },
  switches: {
    跨服離線: (player) => {
      arenaOf(player).isOffline = true;
    },
    跨服對手忙碌(player) {
      arenaOf(player).isTargetBusy = true;
      const [target] = ladderFor(player).playerList;
      if (target) player.push(PLAYER_CHANGED, target);
    },
    賽季結束(player) {
      if (!arenaOf(player).count) player.refuse('本賽季尚未交手');
      endSeason(player);
    },
  },
});
