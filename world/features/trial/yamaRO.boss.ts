import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow } from '../../sheets';
import { DEFENDER } from '../fight/battle/Battle';
import { playFight } from '../fight/battle/simulateFight';
import { currentFight, enemiesOf, openFight } from '../fight/fights';
import { sendRest } from '../mail/letters';
import { bossRankings, bossStageOf, sacredTree, yamaOf } from './yamaRuns';
import { hurtAwards, yamaBosses } from './yamaTiers';

const BEST = 21215;
const INFO = 21216;
const AWARDED = 21218;

const BOSS_FIGHT = 39;
const FIGHTING = [3, 4, 5];
/** The stages whose end is that of a boss. */
const LAST_DAYS = [3, 5];

const bossOf = (player: Player) => yamaBosses[bossStageOf(player.world) - 1];
const takenBy = (player: Player, { stage } = bossOf(player)) => (yamaOf(player).hurtAwards[stage] ??= []);
const rankingOf = (player: Player) => bossRankings[bossOf(player).stage - 1];

function pushInfo(player: Player) {
  const { stage: bossStage } = bossOf(player);
  player.push(INFO, { bossStage, bossMaxHurt: rankingOf(player).score(player), yamaBossReceiveId: takenBy(player) });
}

function hurt(player: Player, damage: number) {
  if (damage <= rankingOf(player).score(player)) return;
  rankingOf(player).set(player, damage);
  player.push(BEST, damage);
}

/** What he has reached against a boss and not taken. It counts as taken. */
function takeRest(player: Player, boss: (typeof yamaBosses)[number]): Goods[] {
  const taken = takenBy(player, boss);
  const damage = bossRankings[boss.stage - 1].score(player);
  const due = hurtAwards.filter(
    ({ stage, hurt, power }) => stage === boss.stage && hurt <= damage && !taken.includes(power),
  );
  taken.push(...due.map(({ power }) => power));
  return due.flatMap(({ awards }) => awards);
}

sacredTree.on({
  stage(world, before) {
    const boss = LAST_DAYS.indexOf(before);
    if (boss >= 0) bossRankings[boss].close(world);
    // The second boss takes the place of the first, and keeps it until the run ends.
    const [first, second] = yamaBosses;
    if (bossStageOf(world) < second.stage) return;
    for (const player of world.everybody) sendRest(player, '神樹首領', takeRest(player, first));
  },
  rest: (player) => yamaBosses.flatMap((boss) => takeRest(player, boss)),
});

export default remote({
  methods: {
    getBossInfo: pushInfo,
    attackBoss(player) {
      sacredTree.need(player, ...FIGHTING);
      openFight(player, BOSS_FIGHT, bossOf(player).pointId);
    },
    receiveHurtAward: takes([int], (player, power) => {
      const { stage } = bossOf(player);
      const award = hurtAwards.find((one) => one.stage === stage && one.power === power) ?? player.refuse('獎勵不存在');
      if (takenBy(player).includes(power)) player.refuse('獎勵已領取');
      if (rankingOf(player).score(player) < award.hurt) player.refuse('當前傷害值未達成');
      takenBy(player).push(power);
      player.bag.give(award.awards);
      player.push(AWARDED, power);
    }),
  },
  fights: {
    [BOSS_FIGHT]: {
      enemies(_player, pointId) {
        const boss = yamaBosses.find((one) => one.pointId === pointId);
        const enemies = enemiesOf(BOSS_FIGHT, needRow('pvePoint', pointId).warriors);
        return boss ? enemies.map((one) => ({ ...one, fc: boss.power, hp: boss.life, maxHp: boss.life })) : enemies;
      },
      result(player, { defender }) {
        const fight = currentFight(player);
        const { pointId, life } = bossOf(player);
        if (!fight || defender!.playerId !== pointId) return {};
        const [boss] = playFight(fight, true).of(DEFENDER);
        const damage = life - (boss?.hp ?? 0);
        hurt(player, damage);
        return { defendLoss: damage };
      },
    },
  },
  switches: {
    '首領傷害 (萬)': (player, value) => hurt(player, Number(value) * 10_000),
  },
});
