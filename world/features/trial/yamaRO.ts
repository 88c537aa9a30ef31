import { flag, int } from '../../game/args';
import { sumGoods } from '../../game/goods';
import type { Player } from '../../game/Player';
import { Refusal } from '../../game/Refusal';
import { remote, takes } from '../../game/remote';
import { needRow } from '../../sheets';
import { goToStage } from '../activity/byHand';
import { ARRANGING, currentFight, enemiesOf, FIGHTING, isDecided, openFight } from '../fight/fights';
import { rankList } from '../rank/ranks';
import { defendersOf } from './ladder';
import {
  bossRankings,
  bossStageOf,
  giveUpTier,
  keepSeats,
  nameOnTree,
  restOwnerTime,
  sacredTree,
  takeTier,
  tierHeldBy,
  tierRecord,
  yamaOf,
} from './yamaRuns';
import { type YamaTierRow, yamaTierOf, yamaTiers } from './yamaTiers';

const INFO = 21210;
const NEXT_SEGMENT = 21211;
const RANK = 21212;
const BESIEGED = 21213;
const PASSED = 21217;
const DAILY = 21219;
const RECORDS = 21223;
const ALL_PASSED = 21224;

const FEATURE = 10050108;
const [TIER_FIGHT, OWNER_FIGHT] = [37, 38];
const CHALLENGES = 2153;
const TREE_RANK = 53;
const CLIMBING = [1, 2];
/** Guards with less than this share of the player's power flee from him, if two in a row do. */
const WEAK = 0.5;

function stateOf(player: Player) {
  const { yamaTier, yamaStage, lastTier, yamaOwnerTime, dailyAwardReceiveTime, hurtAwards } = yamaOf(player);
  const bossStage = bossStageOf(player.world);
  return {
    yamaTier,
    yamaStage,
    lastTier,
    yamaOwnerTime,
    dailyAwardReceiveTime,
    bossStage,
    bossMaxHurt: bossRankings[bossStage - 1].score(player),
    yamaBossReceiveId: hurtAwards[bossStage] ?? [],
  };
}

function treeOf(player: Player) {
  keepSeats(player.world);
  const segment = yamaTiers.filter(({ stage }) => stage === yamaOf(player).yamaStage);
  return { ...stateOf(player), yamaList: segment.map(({ tier }) => tierRecord(player.world, tier)).reverse() };
}

function pushRank(player: Player) {
  const list = rankList(player, TREE_RANK);
  const myRank = list.find(({ profileId }) => profileId === player.profile.id)?.rank ?? 0;
  player.push(RANK, { type: TREE_RANK, rankList: list, myRank });
}

function nextTier(player: Player): YamaTierRow {
  sacredTree.need(player, ...CLIMBING);
  if (!player.hasFeature(FEATURE)) player.refuse('功能尚未開放');
  const { yamaTier, yamaStage } = yamaOf(player);
  const next = yamaTierOf(yamaTier + 1) ?? player.refuse('已全部通關');
  return next.stage === yamaStage ? next : player.refuse('請先進入下一階段');
}

/** Every further one that flees from him. */
function fleeing(player: Player, next: YamaTierRow) {
  const ahead = yamaTiers.filter(({ tier, stage }) => tier >= next.tier && stage === next.stage);
  const strong = ahead.findIndex(({ power }) => power >= player.profile.fc * WEAK);
  return strong < 0 ? ahead : ahead.slice(0, strong);
}

function passAll(player: Player) {
  const passed = fleeing(player, nextTier(player));
  if (passed.length < 2) player.refuse('守衛實力不俗，請逐層挑戰');
  const awards = sumGoods(passed.flatMap(({ pointAwards }) => pointAwards));
  const { tier: yamaTier } = passed.at(-1)!;
  yamaOf(player).yamaTier = yamaTier;
  player.bag.give(awards);
  player.push(ALL_PASSED, { yamaTier, awards });
  pushRank(player);
}

function enterNextSegment(player: Player) {
  sacredTree.need(player, ...CLIMBING);
  const state = yamaOf(player);
  const next = yamaTierOf(state.yamaTier + 1);
  if (!next || next.stage === state.yamaStage) player.refuse('尚未通關本段');
  giveUpTier(player);
  state.yamaStage = next.stage;
  player.push(NEXT_SEGMENT, treeOf(player));
}

/** The player's own, or another one's whom he has come to fight. */
const isBesieged = (player: Player, tier: number) =>
  player.world.online.some((other) => {
    const fight = other !== player && yamaOf(other).siege === tier && currentFight(other);
    return !!fight && fight.data.type === OWNER_FIGHT && !isDecided(fight);
  });

function attackOwner(player: Player, tier: number) {
  sacredTree.need(player, ...CLIMBING);
  const { world, profile } = player;
  const state = yamaOf(player);
  keepSeats(world);
  if (yamaTierOf(tier)?.stage !== state.yamaStage || tier > state.yamaTier + 1) player.refuse('尚未到達該層');
  const { ownerId } = tierRecord(world, tier);
  if (ownerId === profile.id) player.refuse('您已經是當前層層主');
  if (player.counter(CHALLENGES).left <= 0) player.refuse('挑戰層主次數不足');
  if (restOwnerTime(player) <= 0) player.refuse('今日層主時間已滿，無法成為層主');
  if (isBesieged(player, tier)) {
    player.push(BESIEGED, tier);
    return;
  }
  if (!ownerId) {
    player.counter(CHALLENGES).spend();
    player.bag.give(takeTier(world, profile.id, tier));
    return;
  }
  state.siege = tier;
  openFight(player, OWNER_FIGHT, ownerId, {
    name: nameOnTree(world, ownerId),
    enemies: defendersOf(world, ownerId),
  });
}

function receiveDayAward(player: Player) {
  sacredTree.need(player, ...CLIMBING);
  const state = yamaOf(player);
  const { clock } = player.world;
  if (clock.isToday(state.dailyAwardReceiveTime)) player.refuse('獎勵已領取');
  state.dailyAwardReceiveTime = clock.now();
  const awards = yamaTierOf(state.lastTier)!.dailyAwards;
  player.bag.give(awards);
  player.push(DAILY, { time: state.dailyAwardReceiveTime, awards });
}

function needTier(value: string): number {
  const tier = Number(value);
  if (!yamaTierOf(tier)) throw new Refusal(`層數由1至${yamaTiers.length}`);
  return tier;
}

export default remote({
  activities: [sacredTree],
  today: [['receiveDayAward']],

  methods: {
    getYamaInfo(player) {
      player.push(INFO, treeOf(player));
      pushRank(player);
      // He sees for himself what has become of his tier.
      player.profile.simpleData.yamaPrompInfo = '';
    },
    attackPoint: takes([flag, flag], (player, _auto, first) => {
      const { tier, guard } = nextTier(player);
      openFight(player, TIER_FIGHT, tier, { name: guard.name, status: first ? ARRANGING : FIGHTING });
    }),
    allAttack: passAll,
    getNextStageInfo: enterNextSegment,
    attackOwner: takes([int], attackOwner),
    receiveDayAward,
    getYamaRecordList: (player) => player.push(RECORDS, yamaOf(player).records),
    changePromp: takes([flag], (player, isWanted) => {
      if (!isWanted) player.profile.simpleData.yamaPrompInfo = '';
    }),
  },
  areas: (player) => ({ yamaTierData: stateOf(player) }),
  daily(player) {
    const state = yamaOf(player);
    state.yamaOwnerTime = 0;
    state.lastTier = Math.max(1, state.yamaTier);
  },
  requirements: {
    201: (player, tier = 0) => yamaOf(player).yamaTier >= tier,
  },
  fights: {
    [TIER_FIGHT]: {
      point: (id) => yamaTierOf(id)?.guard.point ?? id,
      enemies(_player, id) {
        const { guard, power = 0 } = yamaTierOf(id) ?? {};
        const guards = enemiesOf(TIER_FIGHT, needRow('pvePoint', guard?.point ?? id).warriors);
        return power ? guards.map((one) => ({ ...one, fc: Math.round(power / guards.length) })) : guards;
      },
      result(player, { defender }, won) {
        const row = yamaTierOf(defender!.playerId!);
        // The console also opens this kind against other guards than the next.
        if (!won || row?.tier !== yamaOf(player).yamaTier + 1) return {};
        yamaOf(player).yamaTier = row.tier;
        player.push(PASSED, row.tier);
        pushRank(player);
        return { reliableList: row.pointAwards };
      },
    },
    [OWNER_FIGHT]: {
      result(player, _fight, won, { reliableList = [] }) {
        const state = yamaOf(player);
        const { siege } = state;
        state.siege = 0;
        if (!siege) return {};
        player.counter(CHALLENGES).spend();
        if (!won) return {};
        return { reliableList: sumGoods([...takeTier(player.world, player.profile.id, siege), ...reliableList]) };
      },
    },
  },
  worldSwitches: {
    '神樹階段 (1-6)': (world, value) => goToStage(world, sacredTree, Number(value) || 1),
  },
  switches: {
    '神樹 (通關到第幾層)'(player, value) {
      const tier = value === '0' ? 0 : needTier(value);
      giveUpTier(player);
      Object.assign(yamaOf(player), { yamaTier: tier, yamaStage: yamaTierOf(Math.max(1, tier))!.stage });
      player.push(INFO, treeOf(player));
    },
    '成為層主 (層)': (player, value) => player.bag.give(takeTier(player.world, player.profile.id, needTier(value))),
    奪走層主(player) {
      const { world, profile } = player;
      const tier = tierHeldBy(world, profile.id);
      if (!tier) throw new Refusal('你不是層主');
      const rival = tierRecord(world, tier === 1 ? 2 : tier - 1).ownerId;
      takeTier(world, rival || tierRecord(world, tier + 1).ownerId, tier);
    },
  },
});
