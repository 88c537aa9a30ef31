/** How people come into a clan, rise in it and go, whether somebody plays them or not. */
import { ClanPos } from '@/model/meta/clan/ClanPos';
import { type Clan, clansOf, clanWith, Log, leaderOf, levelOf, type Member, memberOf } from '../../game/clans';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { needRow } from '../../sheets';
import { checkStanding } from '../quests/quests';
import { pushWarriors } from '../warrior/warriors';
import { leaveBoss } from './boss';
import { payBoxes } from './forests';
import {
  applyRecord,
  listReaders,
  memberRecord,
  membersOnline,
  note,
  officersOnline,
  roleOf,
  seekerOf,
  showClan,
  tell,
  whoIs,
} from './records';

const APPROVED = 51606;
const LEFT = 51608;
const KICKED = 51609;
const DISMISSED = 51610;
const APPLICATION = 51613;
const APPLICATION_GONE = 51614;
const JOINED = 51615;
const APPOINTED = 51616;
const MEMBER_GONE = 51617;
const HANDED_OVER = 51618;
const IMPEACHED = 51619;

/** The player's clan. He is refused without one, and below that position. */
export function ownClan(player: Player, pos: number = ClanPos.MEMBER): Clan {
  const { id } = player.profile;
  const clan = clanWith(player.world, id) ?? player.refuse('您還沒有加入仙盟');
  if (memberOf(clan, id)!.clanPos < pos) player.refuse('許可權不足');
  return clan;
}

export const isFull = (clan: Clan) => clan.members.length >= levelOf(clan).member!;

export function addApplication(world: World, clan: Clan, profileId: number) {
  clan.applicants.push(profileId);
  tell(officersOnline(world, clan), APPLICATION, applyRecord(world, profileId));
}

export function dropApplication(world: World, clan: Clan, profileId: number) {
  if (!clan.applicants.includes(profileId)) return;
  clan.applicants = clan.applicants.filter((id) => id !== profileId);
  tell(officersOnline(world, clan), APPLICATION_GONE, profileId);
}

/** Gives somebody his place, and tells him nothing. His other applications end. */
export function seat(world: World, clan: Clan, profileId: number, clanPos: number): Member {
  const role = roleOf(world, profileId);
  const given = role && seekerOf(role).given;
  const member = { profileId, clanPos, contribution: 0, weekContribution: 0, week: 0, ...given };
  for (const other of clansOf(world).list) dropApplication(world, other, profileId);
  clan.members.push(member);
  if (role) {
    Object.assign(role.profile, { clanId: clan.id, clanPos });
    seekerOf(role).hasListOpen = false;
  }
  return member;
}

export function admit(world: World, clan: Clan, profileId: number, approver = 0) {
  const others = membersOnline(world, clan);
  const member = seat(world, clan, profileId, ClanPos.MEMBER);
  tell(others, JOINED, { clanMemberVO: memberRecord(world, member), profileId: approver });
  const role = roleOf(world, profileId);
  role?.push(APPROVED, clan.id);
  if (role) {
    role.profile.clanJoinTime = world.clock.now();
    pushWarriors(role); // the clan's beasts strengthen him now
    checkStanding(role, 'clanJoin');
  }
  note(world, clan, Log.JOINED, whoIs(world, profileId).name);
  showClan(world, clan);
}

export function setPosition(world: World, member: Member, clanPos: number) {
  member.clanPos = clanPos;
  const role = roleOf(world, member.profileId);
  if (role) role.profile.clanPos = clanPos;
}

export function appoint(world: World, clan: Clan, member: Member, clanPos: number, by: number) {
  setPosition(world, member, clanPos);
  const clanMemberVO = memberRecord(world, member);
  tell(membersOnline(world, clan), APPOINTED, { clanMemberVO, profileId: by });
  note(world, clan, Log.APPOINTED, whoIs(world, by).name, clanMemberVO.name, needRow('clanPos', clanPos).name!);
  showClan(world, clan);
}

/** The old leader becomes a plain member, whether he gives way or is impeached. */
export function crown(world: World, clan: Clan, heir: Member, impeaches = false) {
  const old = leaderOf(clan);
  setPosition(world, old, ClanPos.MEMBER);
  setPosition(world, heir, ClanPos.LEADER);
  const newLeaderName = whoIs(world, heir.profileId).name;
  const change = { newLeaderName, oldLeaderId: old.profileId, newLeaderId: heir.profileId };
  if (impeaches) tell(membersOnline(world, clan), IMPEACHED, { ...change, operateId: heir.profileId });
  else tell(membersOnline(world, clan), HANDED_OVER, change);
  note(world, clan, impeaches ? Log.IMPEACHED : Log.HANDED_OVER, whoIs(world, old.profileId).name, newLeaderName);
  showClan(world, clan);
}

/** Somebody leaves, or is kicked by another. */
export function release(world: World, clan: Clan, profileId: number, kicker = 0) {
  const { name } = whoIs(world, profileId);
  const role = unseat(world, clan, profileId);
  role?.push(kicker ? KICKED : LEFT, leaveBoss(role));
  if (role) pushWarriors(role);
  tell(membersOnline(world, clan), MEMBER_GONE, { profileId });
  if (kicker) note(world, clan, Log.KICKED, whoIs(world, kicker).name, name);
  else note(world, clan, Log.LEFT, name);
  showClan(world, clan);
}

/** The last member ends his clan. */
export function dismiss(player: Player, clan: Clan) {
  const { world, profile } = player;
  const clans = clansOf(world);
  unseat(world, clan, profile.id);
  clans.list = clans.list.filter((other) => other !== clan);
  const news = { profileId: profile.id, clanId: clan.id };
  tell(listReaders(world), DISMISSED, news);
  player.push(DISMISSED, { ...news, commonDataVO: leaveBoss(player) });
  pushWarriors(player);
}

function unseat(world: World, clan: Clan, id: number): Player | undefined {
  const { contribution, weekContribution, week } = memberOf(clan, id)!;
  clan.members = clan.members.filter(({ profileId }) => profileId !== id);
  const role = roleOf(world, id);
  if (!role) return;
  payBoxes(role, clan);
  Object.assign(role.profile, { clanId: 0, clanPos: ClanPos.MEMBER, clanLastExitTime: world.clock.now() });
  seekerOf(role).given = { contribution, weekContribution, week };
  return role;
}
