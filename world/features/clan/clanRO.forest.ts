/*
 * Takes a clan's forest from its opening through the fights to its payment and closing. The
 * members share one record, fetched with forestOf, so wounds dealt in one fight are still there in
 * the next, and countStrike tells everybody online of each strike. The forest moves on either by
 * keepTime, which runs the stages that have come due, or by the fall of the boss. Both ways of
 * closing go through settle, which must pay before the forest is closed.
 */
import { ClanPos } from '@/model/meta/clan/ClanPos';
import { int } from '../../game/args';
import { type Clan, clansOf, clanWith, levelOf } from '../../game/clans';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { DEFENDER } from '../fight/battle/Battle';
import { playFight } from '../fight/battle/simulateFight';
import { currentFight, enemiesOf, openFight } from '../fight/fights';
import { sendLetter } from '../mail/letters';
import { arrive, CAME, depart, LEFT, WALKS } from '../pve/presence';
import { FOREST, noteScene, type Place, placeOf, walk, walkOf } from '../pve/scenes';
import type { PlaceRow } from '../pve/sheets/pveScene';
import { gainGuard } from './clanRO.guard';
import { any, residentsOf } from './clanRO.switches';
import {
  callBoss,
  closeForest,
  dueStage,
  faceOf,
  firstStrikes,
  forestOf,
  isBoss,
  isBossStage,
  isReached,
  isStanding,
  joinsAt,
  openForest,
  payBoxes,
  ranksOf,
  strike,
} from './forests';
import { ownClan } from './members';
import { constant, membersOnline, roleOf, tell, whoIs } from './records';

const OPENED = 51911;
const ENTERED = 51912;
const STRUCK = 51913;
const KILLED = 51914;
const CLOSED = 51915;
const TAKEN = 51916;
const RECORDS = 51917;
const BOSS_STAGE = 51918;

const FIGHT = 23;
const FIGHTS = 2063;
const OPENINGS = 1813;
const ENDED = 1;
const POWER = 200_000;
const [GRAIN, FODDER, SCORE] = [34100103, 34100105, 10200021];
const WALKERS = 10;
/** Walks of those who only stroll there. */
const STROLL = { ms: 900, times: 60 };
/**
 * With ten walkers the ids run from 600,001 to 600,010. They are separate from the profile ids of
 * the people whose names and looks the walkers borrow.
 */
const FIRST_WALKER = 600_001;

const newsOf = (world: World, clan: Clan) => ({
  rankPlayerList: ranksOf(world, clan, (id) => whoIs(world, id)),
  forestScore: forestOf(world, clan).forestScore,
});

/**
 * Monsters go by templateId in the forest's record, but fights and the sheet "pvePoint" go by
 * pointId. The fight's enemies and result search the same sheet the other way round.
 */
const pointIdOf = (templateId: number) => needRow('clanForestPoint', templateId).pointId!;

function showForest(world: World, clan: Clan) {
  const { freeNum, forestNum, ...forest } = forestOf(world, clan);
  tell(membersOnline(world, clan), OPENED, { ...faceOf(forest), freeNum, forestNum });
}

/** By letter, to all who play. */
function payRanks(world: World, clan: Clan) {
  for (const { profileId, rank } of newsOf(world, clan).rankPlayerList) {
    const role = roleOf(world, profileId);
    // Here ceil is the smaller number and floor the larger, both included: ceil 2 and floor 3
    // cover ranks 2 and 3.
    const span = rowsOf('clanForestRank').find(({ ceil = 0, floor = 0 }) => rank >= ceil && rank <= floor);
    if (!role || !span) continue;
    const content = `本次妖獸秘境中，您的積分名列第${rank}名。\n這是您應得的獎勵，請查收附件。`;
    sendLetter(role, { title: '妖獸秘境排名獎勵', content, attachment: span.awards });
  }
}

/**
 * Members for whom roleOf finds nothing become an empty list, which flatMap drops, so callers get
 * only roles they can pay.
 */
const rolesIn = (world: World, { members }: Clan) => members.flatMap(({ profileId }) => roleOf(world, profileId) ?? []);

/** Pays all that is still due. */
function settle(world: World, clan: Clan) {
  // The ranking is read from the forest's record, so this has to come before closeForest.
  payRanks(world, clan);
  for (const role of rolesIn(world, clan)) {
    // The boxes are paid before the list of taken ones is emptied. The next forest then starts
    // with none taken.
    payBoxes(role, clan);
    role.profile.simpleData.clanForestAwards = [];
  }
  closeForest(world, clan);
}

function close(world: World, clan: Clan) {
  settle(world, clan);
  // The forest is fetched again after settle, so the members are sent its state after the closing.
  tell(membersOnline(world, clan), CLOSED, faceOf(forestOf(world, clan)));
}

function end(world: World, clan: Clan) {
  // An ended forest keeps its templateId. needForest turns players away from now on, and
  // refreshForest opens no new one until this one is closed.
  forestOf(world, clan).forestStatus = ENDED;
  showForest(world, clan);
}

function startBossStage(world: World, clan: Clan) {
  const forest = forestOf(world, clan);
  // The points are sent after callBoss, because the call changes which monsters stand there.
  callBoss(forest);
  tell(membersOnline(world, clan), BOSS_STAGE, forest.points);
}

const stages = { boss: startBossStage, end, close };

function keepTime(world: World, clan: Clan) {
  // The due stage is asked for anew after each step, so a forest that is several stages late goes
  // through them in order. Each stage must therefore change what dueStage sees, or the loop would
  // not end.
  for (let due = dueStage(world, forestOf(world, clan)); due; due = dueStage(world, forestOf(world, clan))) {
    stages[due](world, clan);
    if (due === 'close') return;
  }
}

function needForest(player: Player) {
  const clan = ownClan(player);
  const forest = forestOf(player.world, clan);
  // A forest without a templateId is not open at all, while an ended one is still waiting to be
  // closed. Code that must work in those states fetches the forest by itself.
  if (!forest.templateId) player.refuse('秘境未開啟，請找長老開啟秘境');
  if (forest.forestStatus === ENDED) player.refuse('本次秘境已結束，請找長老開啟秘境');
  return { clan, forest };
}

/** Somebody has done so much to a monster. Its fall may end the forest. */
function countStrike(world: World, clan: Clan, profileId: number, templateId: number, hurt: number): number {
  const forest = forestOf(world, clan);
  // Callers make sure that the point exists. This lookup does not handle a missing one.
  const pointVO = forest.points.find((point) => point.templateId === templateId)!;
  const { name } = whoIs(world, profileId);
  // The strike comes before the news, so ranks, score and the point's life are sent as they stand
  // afterwards.
  const score = strike(forest, pointVO, profileId, name, hurt);
  tell(membersOnline(world, clan), STRUCK, { ...newsOf(world, clan), pointVO, playerId: profileId });
  // Only the fall of the boss goes further. A small monster's death changes nothing beyond the
  // strike itself.
  if (!isBoss(pointVO) || isStanding(pointVO)) return score;
  // The row is found by the forest's templateId, so it is read before settle closes the forest.
  const { guard } = needRow('clanForest', forest.templateId);
  // This calls settle and not close, so the members get the news of the kill in place of the plain
  // closing message.
  settle(world, clan);
  tell(membersOnline(world, clan), KILLED, { profileId, profileName: name });
  gainGuard(world, clan, guard!);
  return score;
}

/** What stands there still, the small ones first. */
function targetOf(player: Player, wantsBoss: boolean) {
  const { clan, forest } = needForest(player);
  const target = forest.points.find((point) => isStanding(point) && isBoss(point) === wantsBoss);
  return { clan, point: target ?? player.refuse('據點已被擊殺！') };
}

/** They walk about where the player stands. */
function strollers(player: Player) {
  const { world } = player;
  const { x, y } = placeOf(player) ?? player.refuse('請先進入秘境');
  // Places on an ellipse 250 wide and 90 high to each side, around the spot where the player stood
  // at the call. Turn 0 lies at x + 250, and turn 1 at about x + 135, y + 76.
  const around = (turn: number): Place => ({
    x: Math.round(x + Math.cos(turn) * 250),
    y: Math.round(y + Math.sin(turn) * 90),
  });
  const people = residentsOf(player, ownClan(player));
  for (let i = 0; i < WALKERS; i++) {
    // With fewer residents than walkers the list starts over: of four people, the first also lends
    // his name to the fifth walker.
    const { name, bodyAssets } = whoIs(world, people[i % people.length].profileId);
    const id = FIRST_WALKER + i;
    player.push(CAME, { id, name, bodyAssets, ...around(i) });
    // Each step leads from the place where the last one ended to the next on the ellipse. Sixty
    // steps of 900 ms make 54 seconds, after which the walker leaves. He also leaves at the next
    // step once the player is in another scene.
    const step = (done: number) => {
      if (player.profile.sceneType !== FOREST || done === STROLL.times) return player.push(LEFT, id);
      player.push(WALKS, [id, [around(i + done), around(i + done + 1)]]);
      world.after(STROLL.ms, () => step(done + 1));
    };
    step(0);
  }
}

function scoreOf(world: World, profileId: number): number {
  const clan = clanWith(world, profileId);
  return clan ? forestOf(world, clan).forestScore : 0;
}

export default remote({
  // The forest that costs nothing has come and gone.
  today: [(player) => void (forestOf(player.world, ownClan(player)).freeNum = 0)],

  methods: {
    refreshForest: takes([int], (player, templateId) => {
      const { world } = player;
      const clan = ownClan(player, ClanPos.ELDER);
      const forest = forestOf(world, clan);
      const { clanLevel = 0, openCommon } = needRow('clanForest', templateId);
      if (forest.templateId) player.refuse('秘境已開啟');
      if (levelOf(clan).level! < clanLevel) player.refuse('仙盟等級不足');
      // A free opening skips both the weekly limit and the price, yet still counts in forestNum
      // below. With freeNum 1 and forestNum 0, the first opening leaves 0 and 1, and the next is
      // measured against the limit with 1 already used.
      if (forest.freeNum > 0) forest.freeNum--;
      else {
        if (forest.forestNum >= constant(OPENINGS)) player.refuse('本週刷新次數已達上限');
        if (openCommon) player.bag.take([openCommon]);
      }
      forest.forestNum++;
      openForest(world, clan, templateId);
      // Who has come from another clan may have taken those of its forest.
      for (const role of rolesIn(world, clan)) role.changeProfile({ simpleData: { clanForestAwards: [] } });
      // The members are shown the forest only after the first strikes are in.
      firstStrikes(world, clan);
      showForest(world, clan);
    }),

    enterForest(player) {
      const { world, profile } = player;
      const { clan, forest } = needForest(player);
      if (world.clock.now() < joinsAt(player)) player.refuse('加入仙盟時間不足');
      // The scene of the first point serves for the whole forest.
      const { scene = 0 } = needRow('pvePoint', pointIdOf(forest.points[0].templateId));
      const { start } = needRow<PlaceRow>('pveScene', scene);
      // The player leaves his old place before the new scene is noted, and arrive comes last, when
      // his new place is already set.
      depart(player);
      noteScene(player, FOREST, scene);
      const own = walkOf(player);
      // Who comes back after a login stands where he was.
      const place = (own.scene === -clan.id && placeOf(player)) || start!;
      // The negated clan id, such as -12 for clan 12, keeps apart clans whose forests use the same
      // scene of the sheet. The comparison above needs the old value, so it is set only now.
      own.scene = -clan.id;
      walk(player, [place]);
      const playerList = [{ id: profile.id, ...place }, ...arrive(player)];
      player.push(ENTERED, { ...newsOf(world, clan), pointVOList: forest.points, playerList });
    },

    forestAttack: takes([int], (player, templateId) => {
      const { forest } = needForest(player);
      const point = forest.points.find((one) => one.templateId === templateId);
      if (!point || !isStanding(point)) return player.refuse('據點已被擊殺！');
      // The boss may be listed before its stage begins, so standing there does not yet make it
      // open to attack.
      if (isBoss(point) && !isBossStage(forest)) player.refuse('當前為小怪階段，暫時無法攻擊BOSS');
      if (player.counter(FIGHTS).left <= 0) player.refuse('挑戰次數不足請明日再來');
      openFight(player, FIGHT, pointIdOf(templateId));
    }),

    receiveForestAward: takes([int], (player, id) => {
      // Boxes can be claimed by hand only while the forest runs. What is left over is paid by
      // settle.
      const { forest } = needForest(player);
      const box = needRow('clanForestScore', id);
      const taken: number[] = (player.profile.simpleData.clanForestAwards ??= []);
      if (!isReached(forest, box)) player.refuse('獎勵尚未達成');
      if (taken.includes(id)) player.refuse('獎勵已領取');
      taken.push(id);
      player.bag.give(box.awardItems ?? [], true);
      player.push(TAKEN, id);
    }),

    // Records are read without needForest, so they can be asked for when no forest is running.
    getForestRecord: (player) => player.push(RECORDS, forestOf(player.world, ownClan(player)).records),
  },

  fights: {
    [FIGHT]: {
      // Whoever has lined up before the forest closed still fights.
      sharesEnemies: (player) => forestOf(player.world, ownClan(player)).points.length > 0,
      /** With the wounds of all fights before. */
      enemies(player, pointId) {
        const { id: templateId } = rowsOf('clanForestPoint').find((point) => point.pointId === pointId)!;
        const forest = forestOf(player.world, ownClan(player));
        const point = forest.points.find((one) => one.templateId === templateId);
        // Whoever has lined up against one that goes with the boss's coming still fights it.
        if (!point || point.hp <= 0) return player.refuse('據點已被擊殺！');
        // The fight starts from the shared life as it is at this moment, not from the full one.
        const { hp, maxHp } = point;
        return enemiesOf(FIGHT, row('pvePoint', pointId)?.warriors).map((enemy) => ({
          ...enemy,
          hp,
          maxHp,
          fc: POWER,
        }));
      },

      /** It counts as won, whatever is left of the monster. */
      result(player, { defender }) {
        const { world, profile } = player;
        // The player may have left his clan since the fight began. Then there is no point to
        // strike and no score, but the fight is still settled and the food paid.
        const clan = clanWith(world, profile.id);
        const template = rowsOf('clanForestPoint').find(({ pointId }) => pointId === defender!.playerId)!;
        const point = clan && forestOf(world, clan).points.find(({ templateId }) => templateId === template.id);
        // This sums hp and not maxHp, because the monster may have come in wounded. One that began
        // with 50,000 of 200,000 and has 20,000 left took 30,000 of damage, not 180,000.
        const before = defender!.warriorList!.reduce((sum, { hp = 0 }) => sum + hp, 0);
        const left = playFight(currentFight(player)!, true)
          .of(DEFENDER)
          .reduce((sum, { hp }) => sum + hp, 0);
        player.counter(FIGHTS).spend();
        const hurt = before - left;
        // Others may have killed it meanwhile.
        const isThere = !!point && isStanding(point);
        const score = isThere ? countStrike(world, clan!, profile.id, template.id!, hurt) : 0;
        const food = [
          { id: GRAIN, num: 5 },
          { id: FODDER, num: template.boss ? 6 : 2 },
        ];
        // The score item is listed only if the strike earned something, so a player who came too
        // late sees just the food.
        return { score: 1, hurt, reliableList: score ? [{ id: SCORE, num: score }, ...food] : food };
      },
    },
  },

  valueItems: {
    /** It belongs to the clan, and is counted with the damage. */
    [SCORE]: { count: ({ world, profile }) => scoreOf(world, profile.id), add: () => {} },
  },

  start: (world) =>
    world.everyDay(0, () => {
      for (const clan of clansOf(world).list) keepTime(world, clan);
    }),

  switches: {
    盟友攻擊小怪(player) {
      const { clan, point } = targetOf(player, false);
      const { profileId } = any(residentsOf(player, clan));
      // A blow of two fifths of the full life, such as 400 of 1,000, rounded to a whole number.
      countStrike(player.world, clan, profileId, point.templateId, Math.round(point.maxHp * 0.4));
    },
    盟友擊殺首領(player) {
      const { clan, forest } = needForest(player);
      // The boss stage is started only if it has not begun. The blow then equals all the life the
      // boss has left, so countStrike goes on to the payment, the closing and the clan's new
      // beast.
      if (!isBossStage(forest)) startBossStage(player.world, clan);
      const { point } = targetOf(player, true);
      countStrike(player.world, clan, any(residentsOf(player, clan)).profileId, point.templateId, point.hp);
    },
    秘境首領階段: (player) => startBossStage(player.world, needForest(player).clan),
    /** One more fight ends it. */
    秘境妖獸重傷(player) {
      const { clan, forest } = needForest(player);
      // Taking the smaller value leaves dead monsters at 0 and does not heal those already below
      // 100.
      for (const point of forest.points) point.hp = Math.min(point.hp, 100);
      tell(membersOnline(player.world, clan), BOSS_STAGE, forest.points);
    },
    秘境結束: (player) => end(player.world, needForest(player).clan),
    // This uses ownClan because needForest would refuse an ended forest, which is just what
    // remains to be closed.
    秘境關閉: (player) => close(player.world, ownClan(player)),
    十名盟友走動: strollers,
  },
});
