/** What members and residents alike do for their clan. */
import { type Clan, Log, levelOf, memberOf, todayOf } from '../../game/clans';
import type { World } from '../../game/World';
import { needRow } from '../../sheets';
import { membersOnline, note, showClan, tell, whoIs } from './records';

const DONATED = 51702;
const DRAWN = 51708;

export const CLAN_EXP = 10200005;
const MERIT = 10100061;
const DRAWS_KEPT = 20;

export function gainExp(world: World, clan: Clan, exp: number) {
  // Today's boxes are fixed before the level can change.
  todayOf(world, clan);
  clan.exp += exp;
  for (let need = levelOf(clan).exp; need && clan.exp >= need; need = levelOf(clan).exp) {
    clan.exp -= need;
    note(world, clan, Log.GROWN, String(++clan.level));
  }
  showClan(world, clan);
}

export function countDonation(world: World, clan: Clan, profileId: number, level: number) {
  const { score = 0, awards = [] } = needRow('clanDonate', level);
  const given = (id: number) => awards.find((award) => award.id === id)?.num ?? 0;
  const member = memberOf(clan, profileId)!;
  const week = world.clock.weekStart();
  member.contribution += given(MERIT);
  member.weekContribution = (member.week === week ? member.weekContribution : 0) + given(MERIT);
  member.week = week;

  const today = todayOf(world, clan);
  const donation = { level, profileName: whoIs(world, profileId).name };
  today.donations.push(donation);
  today.score += score;
  clan.vitality += score;
  tell(membersOnline(world, clan), DONATED, { ...donation, profileId, score: today.score });
  gainExp(world, clan, given(CLAN_EXP));
}

export function countDraw(world: World, clan: Clan, profileId: number, award: number) {
  const draw = { profileName: whoIs(world, profileId).name, award };
  clan.draws = [...clan.draws, draw].slice(-DRAWS_KEPT);
  tell(membersOnline(world, clan), DRAWN, draw);
}
