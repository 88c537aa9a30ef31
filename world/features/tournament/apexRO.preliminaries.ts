import type { FightResultAction } from '@/model/meta/fight/FightAction';
import { DAY } from '@/utils/spans';
import { pick, random } from '../../art/draw';
import { int } from '../../game/args';
import { awakeNeighbours } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { openFight } from '../fight/fights';
import { sendRest } from '../mail/letters';
import { serverOf } from '../trial/ladder';
import { enrolledTeam, fieldOf, memberOf, partners, rankOf, ranksFor, STONE, standings, TOKEN } from './apex';
import { apexPartners, TOP_STAR } from './apexPartners';
import { tellTeam } from './apexRO.teams';
import {
  apex,
  FIGHTING,
  fillTeams,
  findTeam,
  found,
  LISTS_CLOSED,
  MOST,
  membersOnline,
  type Team,
  TRAINING,
  teamOf,
  teamWith,
} from './apexTeams';

const [STANDING, TARGET, NOBODY, DAYS_PAID, TIER_PAID, RECORDS, RANKS] = [
  21531, 21532, 21533, 21534, 21535, 21537, 21538,
] as const;

const PRELIMINARY = 42;
const ATTEMPTS = 2181;
const FIRST_GOODS = 7454;
const SEALS = 10100056;
const CHALLENGER = 8;
const [VICTORY, DEFEAT] = [20, -10];
const KEPT_RECORDS = 30;
const REACH = 6;
/** So many days ago, and the fights then. */
const PAST_DAYS = [
  [5, 6],
  [3, 8],
  [1, 5],
];

/** What a fight adds to the awards of its day. */
const AWARDS = {
  won: [
    { id: SEALS, num: 30 },
    { id: STONE, num: 6 },
  ],
  lost: [
    { id: SEALS, num: 10 },
    { id: STONE, num: 2 },
  ],
};

/** A team with about the same score, which isn't the last one again. */
function match(player: Player) {
  const team = enrolledTeam(player);
  apex.need(player, FIGHTING);
  if (player.counter(ATTEMPTS).left <= 0) player.refuse('次數不足');
  if (!team.partners.some(({ pos }) => pos >= 0)) player.refuse('請隊長先佈陣');
  const state = memberOf(player);
  const { world, profile } = player;
  const others = standings(world)
    .filter((other) => other !== team && other.teamId !== state.target && fieldOf(world, other).length > 0)
    .sort((a, b) => Math.abs(a.score - team.score) - Math.abs(b.score - team.score))
    .slice(0, REACH);
  if (state.findsNobody || !others.length) {
    Object.assign(state, { target: 0, findsNobody: false });
    player.push(NOBODY, null);
    return;
  }
  const rival = pick(random(`apex match ${profile.id} ${state.draws++}`), others);
  state.target = rival.teamId;
  const fighters = fieldOf(world, rival)
    .map((partner) => partners.fighter(partner))
    .sort((a, b) => b.fc! - a.fc!);
  player.push(TARGET, {
    id: rival.teamId,
    name: rival.name,
    sid: serverOf(world, rival.leaderId),
    score: rival.score,
    fc: fighters.reduce((sum, { fc }) => sum + fc!, 0),
    bodies: fighters.map(({ templateId }) => apexPartners.find(({ id }) => id === templateId)!.form.assets),
  });
}

/** The team's partners take the field as its captain has placed them. What is moved for this fight isn't kept. */
function fight(player: Player) {
  const team = enrolledTeam(player);
  apex.need(player, FIGHTING);
  const { world } = player;
  const rival = findTeam(world, memberOf(player).target) ?? player.refuse('請重新匹配對手');
  const enemies = fieldOf(world, rival).map((partner, i) => ({ ...partners.fighter(partner), id: 10_001 + i }));
  openFight(player, PRELIMINARY, rival.teamId, {
    name: rival.name,
    enemies,
    prepare(attacker) {
      const own = team.partners.map((partner) => partners.fighter(partner));
      attacker.warriorList = own.filter(({ pos = -1 }) => pos >= 0);
      attacker.candidateList = own.filter(({ pos = -1 }) => pos < 0);
      attacker.elfList = [];
    },
  });
}

/** The score is the team's, attempts and awards are the member's own. */
function decide(player: Player, targetId: number, won: boolean): Partial<FightResultAction> {
  const { world } = player;
  const team = teamOf(player);
  const rival = findTeam(world, targetId);
  if (!apex.isOn(world) || apex.run(world).stage !== FIGHTING || !team || !rival) return { reliableList: [] };
  player.counter(ATTEMPTS).spend();
  const before = team.score;
  team.score = Math.max(0, before + (won ? VICTORY : DEFEAT));
  team.best = Math.max(team.best, team.score);
  const score = team.score - before;
  const state = memberOf(player);
  const record = { result: Number(won), type: CHALLENGER, targetName: rival.name, score };
  Object.assign(state, { target: 0, records: [record, ...state.records].slice(0, KEPT_RECORDS) });
  const reliableList = won ? AWARDS.won : AWARDS.lost;
  const preRecordVO = note(player, world.clock.now(), reliableList);
  for (const member of membersOnline(world, team)) {
    member.push(STANDING, { rank: rankOf(world, team), score: team.score, ...(member === player && { preRecordVO }) });
  }
  player.push(RECORDS, state.records);
  return { reliableList, winScore: score };
}

/** Adds to the awards of the day with that moment. */
function note(player: Player, time: number, awards: Goods[]) {
  const { days } = memberOf(player);
  const dayTime = player.world.clock.dayStart(time);
  let day = days.find((one) => one.dayTime === dayTime);
  if (!day) {
    day = { dayTime, awardList: [] };
    days.push(day);
  }
  for (const { id, num } of awards) {
    const same = day.awardList.find((one) => one.id === id);
    if (same) same.num += num;
    else day.awardList.push({ id, num });
  }
  return day;
}

function payDays(player: Player, wanted: number) {
  apex.need(player);
  const state = memberOf(player);
  const today = player.world.clock.dayStart();
  const due = state.days.filter(({ dayTime, awardList }) => {
    // In the finals the last day is over, too.
    const isOver = dayTime < today || apex.run(player.world).stage > FIGHTING;
    return isOver && awardList.length > 0 && !state.paidDays.includes(dayTime) && (!wanted || dayTime === wanted);
  });
  if (!due.length) player.refuse('暫無可領取的獎勵');
  const days = due.map(({ dayTime }) => dayTime);
  state.paidDays = [...state.paidDays, ...days];
  player.bag.give(
    due.flatMap(({ awardList }) => awardList),
    true,
  );
  player.push(DAYS_PAID, days);
}

function payTier(player: Player, id: number) {
  const team = enrolledTeam(player);
  apex.need(player, TRAINING, FIGHTING);
  const { scoreFloor = 0, awardItems = [] } = row('apexPreAward', id) ?? player.refuse('段位不存在');
  const state = memberOf(player);
  if (state.paidTiers.includes(id)) player.refuse('已領取');
  if (team.best < scoreFloor) player.refuse('最佳積分未達到該段位');
  state.paidTiers = [...state.paidTiers, id];
  player.bag.give(awardItems, true);
  player.push(TIER_PAID, id);
}

/** For the rounds of the finals that were won. */
const awardsOf = (rounds: readonly number[]) =>
  rounds.flatMap((round) => needRow('apexFinalAward', round).winAwardList ?? []);

function payFirstGoods(player: Player) {
  enrolledTeam(player);
  const state = memberOf(player);
  const { promotions } = state;
  if (promotions.length) {
    state.promotions = [];
    player.bag.give(awardsOf(promotions));
    return;
  }
  if (state.hasFirstGoods) player.refuse('已領取');
  state.hasFirstGoods = true;
  player.bag.give(
    needRow('constant', FIRST_GOODS)
      .value!.split('#')
      .map((one) => {
        const [id, num] = one.split('_').map(Number);
        return { id, num };
      }),
  );
}

/** Who has played for long finds himself in a team that has fought for some days. */
function practise(player: Player) {
  const { world, profile, account } = player;
  if (account !== 'player' || !apex.isPractised(player)) return;
  if (apex.run(world).stage < LISTS_CLOSED || teamOf(player)) return;
  const mate = world.roles.find((one) => one.account === 'mate');
  const friends = [mate?.profile.id ?? 0, ...awakeNeighbours.map(({ profileId }) => profileId)];
  const mates = friends.filter((id) => id && !teamWith(world, id)).slice(0, MOST - 1);
  const team = found(player, '霽月小隊', 1);
  Object.assign(team, { members: [profile.id, ...mates], isEnrolled: true, score: 230, best: 250 });
  lend(player, team);
  const rivals = standings(world);
  const now = world.clock.now();
  for (const [ago, fights] of PAST_DAYS) {
    for (let i = 0; i < fights; i++) note(player, now - ago * DAY, i % 3 ? AWARDS.won : AWARDS.lost);
  }
  Object.assign(memberOf(player), {
    hasFirstGoods: true,
    paidTiers: [1],
    paidDays: [memberOf(player).days[0].dayTime],
    records: [VICTORY, DEFEAT, VICTORY, VICTORY].map((score, i) => ({
      result: Number(score > 0),
      type: CHALLENGER,
      targetName: rivals[5 + 4 * i].name,
      score,
    })),
  });
  const goods = [
    { id: TOKEN, num: 30 },
    { id: STONE, num: 600 },
  ];
  player.bag.give(goods, true);
  if (player.connection?.inPlay) tellTeam(world, team);
}

/** Who has been lent to such a team, by which of the three, and on which cell he stands. */
const LENT = [
  [221, 0, 0],
  [230, 0, 1],
  [212, 1, 4],
  [214, 2, 3],
  [206, 0, 2],
  [223, 1, -1],
  [211, 2, -1],
];

/** One of them is about to awaken, has his weapon already, and a chain to choose from. */
function lend(player: Player, team: Team) {
  for (const [i, [templateId, owner, pos]] of LENT.entries()) {
    const partner = partners.recruit(player, templateId, true);
    const growth = { levelTemplateId: 4 - (i % 3), star: 5 + (i % 2), talentLevel: 3, equipLevel: 3 };
    Object.assign(partner, growth, { profileId: team.members[owner], pos });
  }
  Object.assign(team.partners[1], { star: TOP_STAR, weaponStar: 2, equipLevel: 4 });
}

/** What the best score of his team has reached and he hasn't taken. It counts as taken. */
function takeTiers(player: Player): Goods[] {
  const team = teamOf(player);
  const state = memberOf(player);
  const due = rowsOf('apexPreAward').filter(
    ({ id, scoreFloor = 0 }) => team?.isEnrolled && scoreFloor <= team.best && !state.paidTiers.includes(id),
  );
  state.paidTiers = [...state.paidTiers, ...due.map(({ id }) => id)];
  return due.flatMap(({ awardItems = [] }) => awardItems).filter(isLasting);
}

/** Tokens and stones go with the partners whom they bring and strengthen. */
const isLasting = ({ id }: Goods) => id !== TOKEN && id !== STONE;

const closeLists = (world: World) => apex.run(world).stage >= LISTS_CLOSED && fillTeams(world);

apex.on({
  // After a leap in time it begins in the midst of its run.
  start: closeLists,
  stage(world) {
    closeLists(world);
    const isOver = apex.run(world).stage > FIGHTING;
    for (const player of world.everybody) {
      practise(player);
      // The finals take the place of the page.
      if (isOver) sendRest(player, '三才縱橫初賽', takeTiers(player));
    }
  },
  join: practise,
  rest(player) {
    const { days, paidDays, promotions } = memberOf(player);
    const due = days.filter(({ dayTime }) => !paidDays.includes(dayTime)).flatMap(({ awardList }) => awardList);
    return [...takeTiers(player), ...[...due, ...awardsOf(promotions)].filter(isLasting)];
  },
});

export default remote({
  methods: {
    getPreTarget: match,
    initPreFight: fight,
    getApexPreRank: (player) => player.push(RANKS, ranksFor(player)),
    receiveDayPreAward: takes([int], payDays),
    receiveStagePreAward: takes([int], payTier),
    receiveInitAward: takes([int], payFirstGoods),
    /** The counter is the answer, 1530. */
    buyAttackCount: takes([int], (player, count) => {
      if (count < 1) player.refuse('購買次數有誤');
      player.counter(ATTEMPTS).buy(count);
    }),
  },
  fights: {
    [PRELIMINARY]: {
      // They are paid on the next day.
      keepsAwards: true,
      result: (player, { defender }, won) => decide(player, defender!.playerId!, won),
    },
  },
  switches: {
    三才縱橫找不到對手: (player) => void (memberOf(player).findsNobody = true),
    用盡三才次數: (player) => player.counter(ATTEMPTS).spend(player.counter(ATTEMPTS).left),
  },
});
