import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { World } from '../../game/World';
import { needRow } from '../../sheets';
import { goToStage } from '../activity/byHand';
import { DEFENDER } from '../fight/battle/Battle';
import { playFight } from '../fight/battle/simulateFight';
import { OFF_FIELD } from '../fight/fightLineup';
import { currentFight, enemiesOf, openFight } from '../fight/fights';
import { bossOf, eventOf, events, hurtAwardOf, hurtTakenOf } from './warriorUpEvents';
import { BOSS_FIGHTS, BOSS_LIFE, bosses, lent } from './warriorUpThemes';

const CLEARED = 2217;
const TAKEN = 2218;
const GROUP = 2220;

const FIGHT = 24;
const [PVE, PVE_ALLY] = [2, 4];
const [event] = events;

/** Theme → its boss. */
const groupOf = (world: World) =>
  Object.fromEntries(events.flatMap((one) => (bossOf(one, world) ? [[one.id, bossOf(one, world).id]] : [])));

function pushBoss(player: Player) {
  player.push(GROUP, groupOf(player.world));
  player.push(CLEARED, { type: event.id, bossId: bossOf(event, player.world).id });
}

event.run.on({
  stage(world) {
    event.ranking.settle(world);
    for (const player of world.online) pushBoss(player);
  },
});

/** The guest stands in the middle from the start; the others wait to be placed, but for two. */
function lentHeroes(): FightWarriorRecord[] {
  const cells = [4, 1, 3];
  return lent.map(({ id }, i) => {
    const { level = 1 } = needRow('pveWarrior', id);
    const hp = 12_000 - 600 * i;
    return {
      id,
      templateId: id,
      type: i ? PVE : PVE_ALLY,
      pos: cells[i] ?? OFF_FIELD,
      level,
      morale: 2,
      color: 4,
      fc: 24_000 - 1200 * i,
      hp,
      maxHp: hp,
      skillList: [],
    };
  });
}

function hurt(player: Player, damage: number) {
  if (damage > event.ranking.score(player)) event.ranking.set(player, damage);
}

/** The boss of the limited hero event, who is fought with lent heroes. */
export default remote({
  methods: {
    attackBoss: takes([int], (player, id) => {
      const { run } = eventOf(player, id);
      run.need(player);
      const boss = bossOf(eventOf(player, id), player.world) ?? player.refuse('首領尚未出現');
      if (player.counter(BOSS_FIGHTS).left <= 0) player.refuse('今日挑戰次數已用盡');
      const heroes = lentHeroes();
      openFight(player, FIGHT, boss.pointId, {
        prepare: (attacker) =>
          Object.assign(attacker, {
            warriorList: heroes.filter(({ pos }) => pos !== OFF_FIELD),
            candidateList: heroes.filter(({ pos }) => pos === OFF_FIELD),
            elfList: [],
          }),
      });
    }),

    receiveWarriorUpBossHurtAward: takes([int, int], (player, id, awardId) => {
      const one = eventOf(player, id);
      one.run.need(player);
      const award = hurtAwardOf(player, awardId);
      const taken = hurtTakenOf(one, player);
      if (taken.includes(awardId)) player.refuse('獎勵已領取');
      if (one.ranking.score(player) < award.hurt) player.refuse('獎勵尚未達成');
      taken.push(awardId);
      player.bag.give(award.awards, true);
      player.push(TAKEN, awardId);
    }),
  },

  fights: {
    [FIGHT]: {
      movesAllies: true,
      enemies: (_player, pointId) =>
        enemiesOf(FIGHT, needRow('pvePoint', pointId).warriors).map((boss) =>
          bosses.some((one) => one.pointId === pointId)
            ? { ...boss, fc: 200_000, hp: BOSS_LIFE, maxHp: BOSS_LIFE }
            : boss,
        ),
      result(player) {
        const fight = currentFight(player);
        if (!fight) return {};
        player.counter(BOSS_FIGHTS).spend();
        const [boss] = playFight(fight, true).of(DEFENDER);
        const damage = BOSS_LIFE - (boss?.hp ?? 0);
        hurt(player, damage);
        return { defendLoss: damage, rank: event.ranking.rank(player) };
      },
    },
  },

  switches: {
    '限時首領傷害 (萬)': (player, value) => {
      hurt(player, (Number(value) || 30) * 10_000);
      player.push(GROUP, groupOf(player.world));
    },
  },

  worldSwitches: {
    更換限時首領: (world) => goToStage(world, event.run, event.run.run(world).stage === 1 ? 2 : 1),
  },
});
