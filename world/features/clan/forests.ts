/** The forests that clans open, with the wounds of their monsters and what each member has done there. */

import type {
  ClanForestRankPlayer,
  ClanForestRecord,
  ForestPointRecord,
  ForestRecord,
} from '@/model/meta/clan/ClanForest';
import { DAY, HOUR } from '@/utils/spans';
import { between, random } from '../../art/draw';
import { shared } from '../../game/area';
import type { Clan } from '../../game/clans';
import { sumGoods } from '../../game/goods';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { RowOf } from '../../game/sheet';
import type { World } from '../../game/World';
import { needRow, rowsOf } from '../../sheets';
import { sendLetter } from '../mail/letters';

/** Days after the opening on which the boss comes, the run ends, and all is closed. */
const [BOSS_DAY, LAST_DAY, CLOSING_DAY] = [2, 4, 5];
const JOIN_HOURS = 1821;
const RECORDS_KEPT = 50;
/** Damage for a point of score. */
const POINT = 100;
/** All that a few fights can do. */
const [MONSTER_LIFE, BOSS_LIFE] = [600_000, 1_500_000];

interface Forest extends Required<ForestRecord> {
  points: Required<ForestPointRecord>[];
  /** By profile. */
  scores: Record<number, number>;
  /** The newest first. */
  records: ClanForestRecord[];
  freeNum: number;
  /** The week in which so many were opened. */
  week: number;
  forestNum: number;
}

const closed = () => ({
  templateId: 0,
  forestStatus: 0,
  forestScore: 0,
  openTime: 0,
  points: [],
  scores: {},
  records: [],
});

const kept = shared('clanForests', () => ({ byClan: {} as Record<number, Forest> }));

/** Each clan has one forest for nothing. */
export function forestOf(world: World, { id }: Clan): Forest {
  const forest = (kept(world).byClan[id] ??= { ...closed(), freeNum: 1, week: 0, forestNum: 0 });
  const week = world.clock.weekStart();
  if (forest.week !== week) Object.assign(forest, { week, forestNum: 0 });
  return forest;
}

/** What the clan's own record carries. */
export function forestFields(world: World, clan: Clan) {
  const { freeNum, forestNum, ...forest } = forestOf(world, clan);
  return { freeNum, forestNum, clanForest: faceOf(forest) };
}

export const faceOf = ({ templateId, forestStatus, forestScore, openTime }: ForestRecord): ForestRecord => ({
  templateId,
  forestStatus,
  forestScore,
  openTime,
});

export const isBoss = ({ templateId }: ForestPointRecord) => !!needRow('clanForestPoint', templateId).boss;
export const isStanding = ({ hp, gone }: Required<ForestPointRecord>) => hp > 0 && !gone;

export function openForest(world: World, clan: Clan, templateId: number) {
  const forest = forestOf(world, clan);
  const points = rowsOf('clanForestPoint')
    .filter(({ forestId }) => forestId === templateId)
    .map((point) => {
      const maxHp = (point.boss ? BOSS_LIFE : MONSTER_LIFE) * (0.5 + templateId / 2);
      return { templateId: point.id!, hp: maxHp, maxHp, gone: false };
    });
  const openTime = world.clock.now();
  Object.assign(forest, closed(), { templateId, openTime, points });
}

export function closeForest(world: World, clan: Clan) {
  Object.assign(forestOf(world, clan), closed());
}

/** The small monsters leave, so that the boss can be fought. */
export function callBoss(forest: Forest) {
  for (const point of forest.points) point.gone ||= !isBoss(point);
}

export const isBossStage = ({ points }: Forest) => points.every((point) => isBoss(point) || !isStanding(point));

/** What the days since its opening ask for. */
export function dueStage(world: World, forest: Forest): 'boss' | 'end' | 'close' | null {
  if (!forest.templateId) return null;
  const days = Math.round((world.clock.dayStart() - world.clock.dayStart(forest.openTime)) / DAY);
  if (days >= CLOSING_DAY) return 'close';
  if (days >= LAST_DAY) return forest.forestStatus ? null : 'end';
  return days >= BOSS_DAY && !isBossStage(forest) ? 'boss' : null;
}

/** Gives the score of it. */
export function strike(
  forest: Forest,
  point: Required<ForestPointRecord>,
  profileId: number,
  name: string,
  hurt: number,
): number {
  const score = Math.round(hurt / POINT);
  point.hp = Math.max(0, point.hp - hurt);
  forest.forestScore += score;
  forest.scores[profileId] = (forest.scores[profileId] ?? 0) + score;
  const record = { name, profileId, pointId: point.templateId, die: point.hp <= 0, hurt };
  forest.records = [record, ...forest.records].slice(0, RECORDS_KEPT);
  return score;
}

/** When a member who comes from another clan may fight here. */
export const joinsAt = ({ profile }: Player) =>
  profile.clanLastExitTime > 0 ? profile.clanJoinTime + Number(needRow('constant', JOIN_HOURS).value) * HOUR : 0;

export const isReached = (
  { templateId, forestScore = 0 }: ForestRecord,
  { forestId, score = 0 }: RowOf<'clanForestScore'>,
) => forestId === templateId && score <= forestScore;

/** By letter, the boxes that a member hasn't opened when the forest closes, or when he leaves the clan. They count as taken. */
export function payBoxes(player: Player, clan: Clan) {
  const { world, profile } = player;
  const { clanForestAwards: taken = [] } = profile.simpleData;
  const left = rowsOf('clanForestScore').filter(
    (box) => isReached(forestOf(world, clan), box) && !taken.includes(box.id),
  );
  if (!left.length || joinsAt(player) > world.clock.now()) return;
  player.changeProfile({ simpleData: { clanForestAwards: [...taken, ...left.map(({ id }) => id)] } });
  const attachment = sumGoods(left.flatMap(({ awardItems = [] }) => awardItems));
  const content = '本次妖獸秘境中，仙盟積分已達成的寶箱尚未領取。\n獎勵已為您收好，請查收附件。';
  sendLetter(player, { title: '妖獸秘境積分獎勵', content, attachment });
}

/** Some residents have fought by the time that the first player comes. */
export function firstStrikes(world: World, clan: Clan) {
  const forest = forestOf(world, clan);
  const r = random(`forest${clan.id}`);
  const members = residents.filter(({ profileId }) => clan.members.some((member) => member.profileId === profileId));
  for (const [i, { profileId, name }] of members.entries()) {
    const point = forest.points[i % (forest.points.length - 1)];
    strike(forest, point, profileId, name, Math.round(between(r, 0.1, 0.5) * point.maxHp));
  }
}

export function ranksOf(
  world: World,
  clan: Clan,
  whoIs: (id: number) => Omit<ClanForestRankPlayer, 'rank' | 'score'>,
): ClanForestRankPlayer[] {
  const { scores } = forestOf(world, clan);
  return Object.entries(scores)
    .sort(([, a], [, b]) => b - a)
    .map(([id, score], i) => {
      const { profileId, name, level, avatar, avatarBox, bodyAssets } = whoIs(Number(id));
      return { profileId, rank: i + 1, name, score, level, avatar, avatarBox, bodyAssets };
    });
}
