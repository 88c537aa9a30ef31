/** Clans and their people as clients get them, and who hears of what. */
import type { AnswerCode } from '@/core/mvc';
import type { ClanInfo } from '@/model/meta/clan/Clan';
import type { ClanApply } from '@/model/meta/clan/ClanApply';
import type { ClanMemberRecord } from '@/model/meta/clan/ClanMember';
import { ClanPos } from '@/model/meta/clan/ClanPos';
import type { ClanRank } from '@/model/meta/clan/ClanRank';
import { area } from '../../game/area';
import { type Clan, leaderOf, type Member, rankedClans, todayOf } from '../../game/clans';
import { personOf, personOfPlayer } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { Payload } from '../../game/protocol';
import type { World } from '../../game/World';
import { needRow } from '../../sheets';
import { bossOf } from './boss';
import { forestFields } from './forests';
import { guardRecord, guardsOf } from './guards';

const LIST_CHANGED = 51602;
const CLAN_CHANGED = 51611;
const LOGGED = 51620;

const LOG_LENGTH = 1818;

/** `nextResult`: what the console wants his next application to be answered with. */
export const seekerOf = area('clanSeeker', () => ({
  hasListOpen: false,
  nextResult: 0,
  /** What he has given to his last clan counts in the next. */
  given: null as Pick<Member, 'contribution' | 'weekContribution' | 'week'> | null,
}));

export const constant = (id: number) => Number(needRow('constant', id).value);

export const roleOf = (world: World, id: number) => world.everybody.find(({ profile }) => profile.id === id);

/** Also somebody who plays without a name yet. */
export const whoIs = (world: World, id: number) => personOf(world, id) ?? personOfPlayer(roleOf(world, id)!);

export const holders = (clan: Clan, pos: number) => clan.members.filter(({ clanPos }) => clanPos === pos).length;

export function memberRecord(world: World, { week, ...member }: Member): ClanMemberRecord {
  const { name, level, fc, bodyAssets, avatar, avatarBox, online, logoutTime } = whoIs(world, member.profileId);
  const weekContribution = week === world.clock.weekStart() ? member.weekContribution : 0;
  return { ...member, weekContribution, name, level, fc, bodyAssets, avatar, avatarBox, online, logoutTime };
}

export function applyRecord(world: World, profileId: number): ClanApply {
  const { name, level, fc, bodyAssets, avatar, avatarBox } = whoIs(world, profileId);
  return { profileId, profileName: name, level, fc, bodyAssets, avator: avatar, avatarBox };
}

/** What everybody may see of a clan. */
export function clanFace(world: World, clan: Clan): ClanInfo & ClanRank {
  const { id, name, level, badgeId, applyFc, handJoin, members } = clan;
  const leader = whoIs(world, leaderOf(clan).profileId);
  return {
    id,
    name,
    level,
    badgeId,
    applyFc,
    handJoin,
    leaderId: leader.profileId,
    leaderName: leader.name,
    rank: rankedClans(world).indexOf(clan) + 1,
    members: members.length,
    totalFc: members.reduce((sum, { profileId }) => sum + whoIs(world, profileId).fc, 0),
  };
}

export const clanRanks = (world: World) => rankedClans(world).map((clan) => clanFace(world, clan));

export const listEntry = ({ world, profile }: Player, clan: Clan): ClanInfo => ({
  ...clanFace(world, clan),
  apply: clan.applicants.includes(profile.id),
});

/** What its members see. */
export function clanInfo(world: World, clan: Clan): ClanInfo {
  const { exp, vitality, horn, changeNameCount } = clan;
  const { level: donateLevel, score: donateScore } = todayOf(world, clan);
  return {
    ...clanFace(world, clan),
    exp,
    vitality,
    horn,
    changeNameCount,
    donateLevel,
    donateScore,
    clanBossLevel: bossOf(clan).level,
    elder: holders(clan, ClanPos.ELDER),
    elite: holders(clan, ClanPos.ELITE),
    memberList: clan.members.map((member) => memberRecord(world, member)),
  };
}

/** With the log, the beasts and the forest, whose changes come one by one. */
export const wholeClan = (world: World, clan: Clan): ClanInfo => ({
  ...clanInfo(world, clan),
  recordList: clan.log,
  guards: { guardList: guardsOf(world, clan).map(guardRecord) },
  ...forestFields(world, clan),
});

export const membersOnline = (world: World, clan: Clan) =>
  world.online.filter(({ profile }) => profile.clanId === clan.id);

export const officersOnline = (world: World, clan: Clan) =>
  membersOnline(world, clan).filter(({ profile }) => profile.clanPos >= ClanPos.ELDER);

export const listReaders = (world: World) => world.online.filter((player) => seekerOf(player).hasListOpen);

export function tell<Code extends AnswerCode>(players: Player[], code: Code, ...payload: Payload<Code>) {
  for (const player of players) player.push(code, ...payload);
}

/** Ends every change of a clan. */
export function showClan(world: World, clan: Clan) {
  tell(membersOnline(world, clan), CLAN_CHANGED, clanInfo(world, clan));
  for (const reader of listReaders(world)) reader.push(LIST_CHANGED, listEntry(reader, clan));
}

export function note(world: World, clan: Clan, templateId: number, ...dataList: string[]) {
  const record = { templateId, dataList, createTime: world.clock.now() };
  clan.log = [record, ...clan.log].slice(0, constant(LOG_LENGTH));
  tell(membersOnline(world, clan), LOGGED, record);
}
