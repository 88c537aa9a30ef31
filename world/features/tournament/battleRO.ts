import { JADE } from '@/conf/goods';
import type { FightResultAction } from '@/model/meta/fight/FightAction';
import type { ChallengeMember, PreliminaryRecord } from '@/model/meta/tournament/BattleData';
import { between, pick, random } from '../../art/draw';
import { int } from '../../game/args';
import { personOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { each, played } from '../../game/today';
import { row, rowsOf } from '../../sheets';
import { openFight } from '../fight/fights';
import { sendRest } from '../mail/letters';
import { progress } from '../quests/quests';
import { defendersOf, serverOf } from '../trial/ladder';
import { areaBattle, finals, NAME, ranking, standings } from './areaBattle';
import { scoreList } from './scoreList';

const INFO = 21001;
const RANKS = 21003;
const TARGETS = 21004;
const STANDING = 21006;
const RECORDS = 21007;
const TREE = 21008;
const FINALISTS = 21034;
const AWARDED = 21036;
const REFRESHED = 21042;
const RANKS_MOVED = 21044;
const NEW_DAY = 21045;
const OVERTAKEN = 21046;

const FINALS_FIGHT = 16;
const FORMATION = 7;
const FEATURE = 13001;
const PRELIMINARY = 15;
const CHALLENGES = 2;
const [ATTEMPTS, REFRESHES] = [2081, 2082];
const SWORD_SENSE = 10100052;

const [CHALLENGER, CHALLENGED] = [8, 4];
const [VICTORY, DEFEAT] = [40, 8];
const KEPT_RECORDS = 30;
/** Who has played for long is among the last of the best 32, and his mate is not. */
const FIRST_SCORE = { player: 640, others: 90 };
const FIRST_AWARDS = [1, 2];

const preliminaryOf = areaBattle.area('areaBattle', () => ({
  targets: [] as number[],
  draws: 0,
  records: [] as PreliminaryRecord[],
  awarded: [] as number[],
}));

const qualityOf = (score: number) => rowsOf('battleQuality').findLast((one) => one.score! <= score)!;

function standingOf(player: Player) {
  return { rank: ranking.rank(player), score: ranking.score(player) };
}

/** One far ahead of him, one just ahead, and one behind: always others than the last ones. */
function drawTargets(player: Player) {
  const state = preliminaryOf(player);
  const { id } = player.profile;
  const known = [id, ...state.targets];
  const others = standings(player.world).filter(({ profileId }) => !known.includes(profileId));
  const score = ranking.score(player);
  const own = others.filter((one) => one.score >= score).length;
  const r = random(`area battle ${id} ${state.draws++}`);
  const wanted = [between(r, -16, -8), between(r, -6, -1), between(r, 0, 7)].map((gap) => Math.round(own + gap));
  const free = others.map(({ profileId }) => profileId);
  state.targets = wanted.map((place) => free.splice(Math.max(0, Math.min(free.length - 1, place)), 1)[0]);
}

function targetsOf(player: Player): ChallengeMember[] {
  const { world } = player;
  const list = standings(world);
  return preliminaryOf(player).targets.flatMap((id) => {
    const one = list.find(({ profileId }) => profileId === id);
    if (!one) return [];
    const { profileId, name, fc, rank, bodyAssets, score: colorScore } = one;
    return { profileId, name, fc, rank, bodyAssets, colorScore, sid: serverOf(world, id) };
  });
}

const ranksOf = ({ world }: Player) => scoreList(standings(world));

function sendInfo(player: Player) {
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  areaBattle.need(player);
  if (areaBattle.run(player.world).stage > CHALLENGES) {
    player.push(FINALISTS, finals.guesses(player));
    player.push(TREE, finals.bracket.treeFor(player.world, player.profile.id));
    return;
  }
  if (!preliminaryOf(player).targets.length) drawTargets(player);
  const { records: recordList, awarded: battleAwardPre } = preliminaryOf(player);
  const lists = { challengeList: targetsOf(player), scoreList: ranksOf(player), recordList };
  player.push(INFO, { ...standingOf(player), ...lists, battleAwardPre });
}

function challenge(player: Player, target: number) {
  areaBattle.need(player, CHALLENGES);
  if (!preliminaryOf(player).targets.includes(target)) player.refuse('對手已變化，請重新選擇');
  if (player.counter(ATTEMPTS).left <= 0) player.refuse('次數不足');
  const { name } = personOf(player.world, target)!;
  openFight(player, PRELIMINARY, target, { name, enemies: defendersOf(player.world, target) });
}

function note(player: Player, record: PreliminaryRecord) {
  const state = preliminaryOf(player);
  state.records = [record, ...state.records].slice(0, KEPT_RECORDS);
}

/** A lost fight pays, too. One that ends after the preliminaries changes nothing. */
function decide(player: Player, target: number, won: boolean): Partial<FightResultAction> {
  const { stage } = areaBattle.run(player.world);
  const rival = standings(player.world).find(({ profileId }) => profileId === target);
  if (!areaBattle.isOn(player.world) || stage !== CHALLENGES || !rival) return { reliableList: [] };
  player.counter(ATTEMPTS).spend();
  progress(player, 'areaBattleFight');
  const { factor = 100 } = qualityOf(rival.score);
  const score = won ? Math.round((VICTORY * factor) / 100) : DEFEAT;
  ranking.add(player, score);
  const { name: targetName, score: colorScore } = rival;
  note(player, { result: Number(won), type: CHALLENGER, targetName, score, colorScore });
  drawTargets(player);
  player.push(STANDING, standingOf(player));
  player.push(TARGETS, targetsOf(player));
  player.push(RECORDS, preliminaryOf(player).records);
  player.push(RANKS, ranksOf(player));
  return { reliableList: [{ id: SWORD_SENSE, num: won ? 30 : 10 }] };
}

function refresh(player: Player) {
  areaBattle.need(player, CHALLENGES);
  const free = player.counter(REFRESHES);
  if (free.left > 0) free.spend();
  else player.bag.take([{ id: JADE, num: row('formula', 'battleRefreshChallengeList')!.prices![0] }]);
  drawTargets(player);
  player.push(REFRESHED, targetsOf(player));
}

function receive(player: Player, id: number) {
  areaBattle.need(player);
  const { score = 0, awardItems = [] } = row('battlePreAward', id) ?? player.refuse('獎勵不存在');
  const { awarded } = preliminaryOf(player);
  if (ranking.score(player) < score) player.refuse('積分不足');
  if (awarded.includes(id)) player.refuse('獎勵已領取');
  awarded.push(id);
  player.bag.give(awardItems, true);
  player.push(AWARDED, id);
}

/** Somebody beats the player, who loses points and perhaps his place. */
function suffer(player: Player) {
  areaBattle.need(player, CHALLENGES);
  const list = standings(player.world);
  const own = ranking.rank(player);
  const rival = list[own] ?? list[own - 2];
  const next = list[own + 1]?.score ?? 0;
  const lost = Math.min(ranking.score(player), Math.max(20, ranking.score(player) - next + 1));
  ranking.add(player, -lost);
  note(player, { result: 0, type: CHALLENGED, targetName: rival.name, score: lost, colorScore: rival.score });
  player.push(STANDING, standingOf(player));
  player.push(RECORDS, preliminaryOf(player).records);
  player.push(RANKS_MOVED, ranksOf(player));
  player.push(OVERTAKEN, null);
}

/** Who has played for long has been at it since the first day. */
function join(player: Player) {
  if (!areaBattle.isPractised(player)) return;
  const isBest = player.account === 'player';
  ranking.set(player, isBest ? FIRST_SCORE.player : FIRST_SCORE.others);
  preliminaryOf(player).awarded = isBest ? [...FIRST_AWARDS] : [];
  const r = random(`first fights ${player.profile.id}`);
  const rivals = standings(player.world);
  for (const [result, type, score] of [
    [1, CHALLENGED, 0],
    [0, CHALLENGER, DEFEAT],
    [0, CHALLENGED, 26],
    [1, CHALLENGER, 60],
  ]) {
    const { name: targetName, score: colorScore } = pick(r, rivals);
    note(player, { result, type, targetName, score, colorScore });
  }
}

/** What his score has reached and he hasn't taken. It counts as taken. */
function takeRest(player: Player): Goods[] {
  const { awarded } = preliminaryOf(player);
  const due = rowsOf('battlePreAward').filter(
    ({ id, score = 0 }) => score <= ranking.score(player) && !awarded.includes(id),
  );
  awarded.push(...due.map(({ id }) => id));
  return due.flatMap(({ awardItems = [] }) => awardItems);
}

areaBattle.on({
  join,
  // The finals take the place of the page.
  stage(world, before) {
    if (before > CHALLENGES || areaBattle.run(world).stage <= CHALLENGES) return;
    for (const player of world.everybody) sendRest(player, `${NAME}初賽`, takeRest(player));
  },
  rest: takeRest,
});

export default remote({
  activities: [areaBattle],
  lineupLocks: { [FORMATION]: (player) => finals.needArranging(player) },
  start: (world) => world.step(() => finals.bracket.look(world)),
  today: [played(ATTEMPTS), ['worship', 900008], ...each('receivePreAward', [3, 4, 5])],

  methods: {
    ...finals.methods,
    getBattleInfo: sendInfo,
    initPreliminaryFight: takes([int], challenge),
    refreshChallengeList: refresh,
    receivePreAward: takes([int], receive),
    /** The counter is the answer, 1530. */
    buyAttackCount: takes([int], (player, count) => {
      if (count < 1) player.refuse('購買次數有誤');
      player.counter(ATTEMPTS).buy(count);
    }),
  },
  areas(player) {
    const { rank, score } = standingOf(player);
    const battleAwardPre = preliminaryOf(player).awarded;
    return { battleData: { myBattlePreRank: rank, myBattlePreScore: score, battleAwardPre } };
  },
  daily(player) {
    if (areaBattle.run(player.world).stage !== CHALLENGES || !preliminaryOf(player).targets.length) return;
    drawTargets(player);
    player.push(NEW_DAY, targetsOf(player));
  },
  fights: {
    [FINALS_FIGHT]: { replay: (world, id, player) => finals.watchAgain(world, id, player) },
    // The console also opens this kind against somebody who is nobody.
    [PRELIMINARY]: {
      result: (player, { defender }, won) =>
        personOf(player.world, defender!.playerId!) ? decide(player, defender!.playerId!, won) : {},
    },
  },
  switches: {
    ...finals.switches,
    被人挑戰: suffer,
    用盡品劍次數: (player) => player.counter(ATTEMPTS).spend(player.counter(ATTEMPTS).left),
  },
});
