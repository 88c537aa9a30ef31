import { ClanPos } from '@/model/meta/clan/ClanPos';
import { flag, int, text } from '../../game/args';
import { type Clan, clanWith, memberOf } from '../../game/clans';
import { personOfPlayer } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { played } from '../../game/today';
import { needRow, rowsOf } from '../../sheets';
import { nextStage } from '../activity/byHand';
import { scriptedFight } from '../fight/battle/scripts';
import { simulateFight } from '../fight/battle/simulateFight';
import { OWN_NUMBERS, openFight } from '../fight/fights';
import {
  BATTLE_FIGHT,
  battleOf,
  battleRankOf,
  battleRanks,
  battleRecord,
  clanBattle,
  countWin,
  defender,
  fighterOf,
  fightLine,
  fightRecords,
  isCityOpen,
  isExpired,
  isLate,
  isPointOpen,
  lastBattleOf,
  markLate,
  memberResults,
  nextBattle,
  note,
  rivalOf,
  setStars,
  win,
} from './battle';
import { any, residentsOf } from './clanRO.switches';
import { ownClan } from './members';
import { constant, membersOnline, tell, whoIs } from './records';
import { defendingHeroes, OWN, pointId, pointOf, pointRecord, type Side, THEIRS } from './rivals';

const LATE = 21170;
const PREPARING = 21171;
const BATTLE = 21172;
const CITY = 21173;
const OWN_STATE = 21174;
const POINT = 21175;
const STARS_WON = 21178;
const LOST = 21179;
const RECORDS = 21180;
const POINT_RECORDS = 21181;
const RANKS = 21182;
const HORN = 21184;

const ATTACKS = 2007;
const REST = 6403;
const WEAKNESS = 6404;
const [ASSIST, FULL] = [1, 2];
const CAPITAL = 1;
const LONGEST_PLAN = 200;
const SCRIPT = 'arena';
/** The points that have fallen on the other side and on the own one. */
const ENDS: Record<string, [theirs: number, own: number]> = { 勝: [5, 2], 負: [2, 5], 平: [4, 4], 零: [0, 0] };

/** The battle in which the player takes part. */
function ownBattle(player: Player) {
  const clan = ownClan(player);
  const battle = battleOf(player.world, clan) ?? player.refuse('盟戰尚未開始');
  if (isLate(player, clan)) player.refuse('新入盟者下場方可參戰');
  return { clan, battle };
}

function pushBattle(player: Player) {
  const { world } = player;
  const clan = ownClan(player);
  const battle = battleOf(world, clan);
  const nextLaunchTime = nextBattle(world);
  if (battle && isLate(player, clan)) return player.push(LATE, { nextLaunchTime });
  if (battle) return player.push(BATTLE, battleRecord(world, clan, battle));
  const fighter = fighterOf(player);
  player.push(PREPARING, { nextLaunchTime, ...(fighter.unseen && { lastRecord: fighter.unseen }) });
  fighter.unseen = null;
}

function pushState(player: Player) {
  const { world, profile } = player;
  const clan = clanWith(world, profile.id);
  if (!clan) return;
  const { full = 0, assist = 0 } = battleOf(world, clan)?.wins[profile.id] ?? {};
  player.push(OWN_STATE, { loseTime: fighterOf(player).lost, winCount: full + assist, newClan: isLate(player, clan) });
}

const sideOf = (isMyClan: boolean): Side => (isMyClan ? OWN : THEIRS);

function recordOf(player: Player, side: Side, templateId: number) {
  const { clan, battle } = ownBattle(player);
  const star = battle.stars[side][templateId] ?? 0;
  const who = defender(player.world, clan, battle, side, templateId);
  const record = pointRecord(who, side, side === OWN ? clan.id : rivalOf(battle).id, templateId, star);
  return { record, who };
}

function attack(player: Player, templateId: number, mode: number) {
  const { world } = player;
  const { clan, battle } = ownBattle(player);
  needRow('clanBattlePoint', templateId);
  if (mode !== ASSIST && mode !== FULL) player.refuse('進攻方式不存在');
  if (player.counter(ATTACKS).left <= 0) player.refuse('次數已用完');
  if (world.clock.now() < fighterOf(player).lost + constant(REST) * 1000) player.refuse('休整中，請稍後再戰');
  if (!pointId(THEIRS, templateId) || !isPointOpen(battle, THEIRS, templateId)) player.refuse('據點未解鎖');
  const who = defender(world, clan, battle, THEIRS, templateId);
  fighterOf(player).mode = mode;
  const enemies = defendingHeroes(world, who, mode === ASSIST ? constant(WEAKNESS) : 0);
  openFight(player, BATTLE_FIGHT, templateId, { name: who.name, enemies });
}

/** All members hear of it, and then how each of them stands himself. */
function tellStars(clan: Clan, player: Player, side: Side, templateId: number, addStar: number) {
  const { world } = player;
  const battle = battleOf(world, clan)!;
  const clanId = side === OWN ? clan.id : rivalOf(battle).id;
  const members = membersOnline(world, clan);
  tell(members, STARS_WON, { templateId, clanId, addStar, cityUnlock: isCityOpen(battle, side, CAPITAL) });
  for (const member of members) pushState(member);
}

/** Somebody who isn't played attacks, on either side: the first point that is open and has stars left. */
function attackByHand(player: Player, side: Side) {
  const { world } = player;
  const { clan, battle } = ownBattle(player);
  const [time, id] = [world.clock.now(), BATTLE_FIGHT * OWN_NUMBERS + 100 + battle.records.length];
  const isFree = (point: number) => (battle.stars[side][point] ?? 0) < 3;
  const target = rowsOf('clanBattlePoint').find(
    (point) => pointId(side, point.id) && isPointOpen(battle, side, point.id) && isFree(point.id),
  );
  const { id: templateId } = target ?? player.refuse('沒有可進攻的據點');
  const mate = any(residentsOf(player, clan)).profileId;
  const attacker = side === THEIRS ? whoIs(world, mate) : defender(world, clan, battle, THEIRS, templateId);
  const star = 3 - (battle.stars[side][templateId] ?? 0);
  win(battle, side, templateId, star, time);
  if (side === THEIRS) countWin(battle, mate, 3);
  note(world, clan, battle, { id, side, templateId, star: 3, time }, attacker);
  tellStars(clan, player, side, templateId, star);
}

export default remote({
  activities: [clanBattle],

  today: [played(ATTACKS)],

  methods: {
    getBattleInfo: pushBattle,
    getTipInfo: pushState,

    getCityInfo: takes([int, flag], (player, cityId, isMyClan) => {
      const points = rowsOf('clanBattlePoint').filter((point) => point.cityId === cityId);
      player.push(
        CITY,
        points.map(({ id }) => recordOf(player, sideOf(isMyClan), id).record),
      );
    }),

    getPointInfo: takes([int, flag], (player, templateId, isMyClan) => {
      needRow('clanBattlePoint', templateId);
      const { record, who } = recordOf(player, sideOf(isMyClan), templateId);
      player.push(POINT, { ...record, defendList: defendingHeroes(player.world, who) });
    }),

    attackPoint: takes([int, int], attack),

    getClanRecordInfo(player) {
      const clan = ownClan(player);
      const battle = lastBattleOf(player.world, clan);
      const memberList = memberResults(player.world, clan, battle?.wins);
      player.push(RECORDS, { recordList: fightRecords(battle?.records ?? []), memberList });
    },

    getPointRecordList: takes([int], (player, id) => {
      const { clan, battle } = ownBattle(player);
      const [side, templateId] = pointOf(id);
      const defended = side === OWN ? clan.id : rivalOf(battle).id;
      const fights = battle.records.filter((fight) => fight.templateId === templateId && fight.defendClan === defended);
      player.push(POINT_RECORDS, fightRecords(fights));
    }),

    getClanBattleRankList(player) {
      const clan = ownClan(player);
      player.push(RANKS, { rankList: battleRanks(player.world), rank: battleRankOf(player.world, clan) });
    },

    updateClanBattleHorn: takes([text], (player, horn) => {
      const { clan, battle } = ownBattle(player);
      if (memberOf(clan, player.profile.id)!.clanPos !== ClanPos.LEADER) player.refuse('許可權不足');
      if (!horn) player.refuse('仙盟戰公告不能為空');
      if (horn.length > LONGEST_PLAN) player.refuse('公告內容過長');
      battle.horn = horn;
      tell(membersOnline(player.world, clan), HORN, horn);
    }),
  },

  enter: pushState,

  fights: {
    [BATTLE_FIGHT]: {
      /** The battle may have ended while the player arranged his heroes: then nothing comes of it. */
      result(player, fight, won) {
        const { world, profile } = player;
        const clan = clanWith(world, profile.id);
        const battle = clan && battleOf(world, clan);
        if (!battle) return {};
        player.counter(ATTACKS).spend();
        const templateId = fight.defender!.playerId!;
        const { starNum = 0, assistStar = 0 } = needRow('clanBattlePoint', templateId);
        const star = won ? (fighterOf(player).mode === ASSIST ? assistStar : starNum) : 0;
        const time = world.clock.now();
        note(world, clan, battle, { id: fight.id, side: THEIRS, templateId, star, time }, personOfPlayer(player));
        if (won) {
          const addStar = Math.max(0, star - (battle.stars[THEIRS][templateId] ?? 0));
          win(battle, THEIRS, templateId, addStar, time);
          countWin(battle, profile.id, star);
          tellStars(clan, player, THEIRS, templateId, addStar);
        } else {
          fighterOf(player).lost = time;
          player.push(LOST, { loseTime: time });
        }
        return {};
      },

      /** What was fought before the world began follows a script. */
      replay(world, id) {
        const line = fightLine(world, id);
        if (!line || isExpired(id)) return null;
        const fight = { ...scriptedFight(SCRIPT, line.attackId, id), type: BATTLE_FIGHT };
        Object.assign(fight.attacker!, { name: line.attackName, fc: line.attackFc });
        Object.assign(fight.defender!, { name: line.defendName, fc: line.defendFc });
        const order = { data: fight, seed: id, byHand: false, choices: [], script: SCRIPT, isDoomed: !line.star };
        return { ...fight, actionList: simulateFight(order) };
      },
    },
  },

  switches: {
    盟友進攻據點: (player) => attackByHand(player, THEIRS),
    對手進攻據點: (player) => attackByHand(player, OWN),
    本盟錯過盟戰(player) {
      markLate(player.world, ownClan(player));
      pushState(player);
    },
    '結束盟戰 (勝、負、平、零)'(player, value) {
      const { battle } = ownBattle(player);
      setStars(battle, ...(ENDS[value] ?? ENDS.勝));
      nextStage(player.world, clanBattle);
    },
    敗後無需休整(player) {
      fighterOf(player).lost = 0;
      pushState(player);
    },
  },
});
