import type { FightResultAction } from '@/model/meta/fight/FightAction';
import { pick, random } from '../../art/draw';
import { int } from '../../game/args';
import { personOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { World } from '../../game/World';
import { rowsOf } from '../../sheets';
import { giveQuests } from '../activity/blocks';
import { openFight } from '../fight/fights';
import { sendLetter } from '../mail/letters';
import { progress } from '../quests/quests';
import { serverOf } from '../trial/ladder';
import {
  dragon,
  needEnrolled,
  partners,
  partnersOf,
  preliminaryOf,
  ranking,
  ranksOf,
  standingOf,
  stateOf,
} from './dragon';
import { dragonPartners } from './dragonPartners';

const NOBODY = 21133;
const TARGET = 21134;
const RECORDS = 21136;
const RANKS = 21137;
const STANDING = 21138;
const RANKS_MOVED = 21139;
const NEW_DAY = 21158;

const PRELIMINARY = 26;
const STAGE = 2;
const ATTEMPTS = 2111;
const QUESTS = 15;
const CHALLENGER = 8;
const [VICTORY, DEFEAT] = [20, -10];
const KEPT_RECORDS = 30;
const REACH = 6;
/** Who has played for long is one victory before the next tier. */
const FIRST_SCORE = 130;

/** Somebody with about the same score, who isn't the last one again. */
function match(player: Player) {
  needEnrolled(player);
  dragon.need(player, STAGE);
  if (player.counter(ATTEMPTS).left <= 0) player.refuse('次數不足');
  const state = preliminaryOf(player);
  const { world, profile } = player;
  const score = ranking.score(player);
  const others = ranking
    .list(player)
    .filter(({ profileId }) => profileId !== profile.id && profileId !== state.target)
    .filter(({ profileId, score: theirs }) => partnersOf(world, profileId, theirs).length > 0)
    .sort((a, b) => Math.abs(a.score - score) - Math.abs(b.score - score))
    .slice(0, REACH);
  if (state.findsNobody || !others.length) {
    Object.assign(state, { target: 0, findsNobody: false });
    player.push(NOBODY, null);
    return;
  }
  const rival = pick(random(`dragon match ${profile.id} ${state.draws++}`), others);
  state.target = rival.profileId;
  const team = partnersOf(world, rival.profileId, rival.score).map((partner) => partners.fighter(partner));
  const bodies = team
    .sort((a, b) => b.fc! - a.fc!)
    .map(({ templateId }) => dragonPartners.find(({ id }) => id === templateId)!.form.assets);
  const fc = team.reduce((sum, one) => sum + one.fc!, 0);
  const { profileId: id, name, score: theirs } = rival;
  player.push(TARGET, { id, name, sid: serverOf(world, id), fc, score: theirs, bodies });
}

/** The player's partners take the field; his own heroes stay at home. */
function fight(player: Player) {
  needEnrolled(player);
  dragon.need(player, STAGE);
  const { target } = preliminaryOf(player);
  const rival = ranking.list(player).find(({ profileId }) => profileId === target) ?? player.refuse('請重新匹配對手');
  const enemies = partnersOf(player.world, target, rival.score).map((partner, i) => ({
    ...partners.fighter(partner),
    id: 10_001 + i,
  }));
  openFight(player, PRELIMINARY, target, {
    name: rival.name,
    enemies,
    prepare(attacker) {
      const own = stateOf(player).partners.map((partner) => partners.fighter(partner));
      attacker.warriorList = own.filter(({ pos = -1 }) => pos >= 0);
      attacker.candidateList = own.filter(({ pos = -1 }) => pos < 0);
      attacker.elfList = [];
    },
  });
}

/** A lost fight costs points. One that ends after the preliminaries changes nothing. */
function decide(player: Player, target: number, won: boolean): Partial<FightResultAction> {
  const { world } = player;
  if (!dragon.isOn(world) || dragon.run(world).stage !== STAGE) return { reliableList: [] };
  player.counter(ATTEMPTS).spend();
  const before = ranking.score(player);
  ranking.set(player, Math.max(0, before + (won ? VICTORY : DEFEAT)));
  const score = ranking.score(player) - before;
  const state = preliminaryOf(player);
  const record = { result: Number(won), type: CHALLENGER, targetName: personOf(world, target)!.name, score };
  Object.assign(state, { target: 0, records: [record, ...state.records].slice(0, KEPT_RECORDS) });
  progress(player, 'dragonFight');
  if (won) progress(player, 'dragonWin');
  player.push(STANDING, standingOf(player));
  player.push(RECORDS, state.records);
  player.push(RANKS, ranksOf(player));
  for (const other of world.online)
    if (other !== player && stateOf(other).isEnrolled) other.push(RANKS_MOVED, ranksOf(other));
  return { reliableList: [], winScore: score };
}

const paymentOf = dragon.shared('dragonPayment', () => ({ isDone: false }));

/** The tier in which a player ends pays him by letter. */
function pay(world: World) {
  const payment = paymentOf(world);
  if (payment.isDone || dragon.run(world).stage <= STAGE) return;
  payment.isDone = true;
  for (const player of world.everybody) {
    if (!stateOf(player).isEnrolled) continue;
    const score = ranking.score(player);
    const { name, awardItems = [] } = rowsOf('dragonPreAward').findLast(({ scoreFloor = 0 }) => scoreFloor <= score)!;
    const content = `潛龍會初賽已結束，你的段位是${name}，獎勵請查收附件。`;
    sendLetter(player, { title: '潛龍會段位獎勵', content, attachment: awardItems });
  }
}

dragon.on({
  stage: pay,
  join(player) {
    if (player.account !== 'player' || !dragon.isPractised(player)) return;
    ranking.set(player, FIRST_SCORE);
    const rivals = ranking.list(player);
    preliminaryOf(player).records = [VICTORY, DEFEAT, VICTORY].map((score, i) => ({
      result: Number(score > 0),
      type: CHALLENGER,
      targetName: rivals[5 + 7 * i].name,
      score,
    }));
  },
});
giveQuests(dragon, { type: QUESTS, lapses: 4101 });

export default remote({
  methods: {
    getPreTarget: match,
    initPreFight: fight,
    /** The counter is the answer, 1530. */
    buyAttackCount: takes([int], (player, count) => {
      if (count < 1) player.refuse('購買次數有誤');
      player.counter(ATTEMPTS).buy(count);
    }),
  },
  daily(player) {
    if (dragon.isOn(player.world)) player.push(NEW_DAY, null);
  },
  fights: {
    // The console also opens this kind against somebody who is nobody.
    [PRELIMINARY]: {
      result: (player, { defender }, won) =>
        personOf(player.world, defender!.playerId!) ? decide(player, defender!.playerId!, won) : {},
    },
  },
  switches: {
    潛龍會找不到對手: (player) => void (preliminaryOf(player).findsNobody = true),
    潛龍對手獲勝(player) {
      const list = ranking.list(player);
      const rival = list[ranking.rank(player)] ?? player.refuse('後面沒有對手');
      ranking.add(player, Math.min(0, rival.score - ranking.score(player) - 1));
      player.push(RANKS_MOVED, ranksOf(player));
    },
    用盡潛龍次數: (player) => player.counter(ATTEMPTS).spend(player.counter(ATTEMPTS).left),
  },
});
