/** What others would do, at the press of a button. */
import { chance } from '@/engine/time/sources';
import { ClanPos } from '@/model/meta/clan/ClanPos';
import { type Clan, clanById, clansOf, clanWith, leaderOf, memberOf, todayOf } from '../../game/clans';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { needRow, rowsOf } from '../../sheets';
import { addApplication, admit, appoint, crown, dismiss, ownClan, release } from './members';
import { seekerOf, showClan } from './records';
import { countDonation, countDraw } from './welfare';

export const any = <T>(list: readonly T[]) => list[Math.floor(chance() * list.length)];

/** Those of the player's clan whom nobody plays, in the order in which they came. */
export function residentsOf(player: Player, clan: Clan) {
  const found = clan.members.filter((member) => residents.some(({ profileId }) => profileId === member.profileId));
  return found.length ? found : player.refuse('仙盟裡沒有別人');
}

/** The last of them who doesn't lead. */
const follower = (player: Player, clan: Clan) =>
  residentsOf(player, clan).findLast((member) => member !== leaderOf(clan)) ?? player.refuse('仙盟裡沒有別人');

/** Gives the clan's leader, who isn't the player afterwards. */
function stepDown(player: Player, clan: Clan, impeached = false): number {
  if (player.profile.clanPos === ClanPos.LEADER) crown(player.world, clan, residentsOf(player, clan)[0], impeached);
  return leaderOf(clan).profileId;
}

function leave(player: Player) {
  const { world, profile } = player;
  const clan = clanWith(world, profile.id);
  if (!clan) return;
  if (clan.members.length === 1) return dismiss(player, clan);
  stepDown(player, clan);
  release(world, clan, profile.id);
}

export default remote({
  switches: {
    '加入仙盟 (id)'(player, id) {
      leave(player);
      const clan = clanById(player.world, Number(id));
      if (clan) admit(player.world, clan, player.profile.id);
    },
    退出仙盟: leave,

    通過申請(player) {
      const { world, profile } = player;
      const clan = clansOf(world).list.find(({ applicants }) => applicants.includes(profile.id));
      admit(world, clan ?? player.refuse('沒有申請'), profile.id);
    },
    '下次申請的結果 (1-7)'(player, result) {
      seekerOf(player).nextResult = Number(result) || 0;
    },

    '仙盟職位 (1-4)'(player, value) {
      const clan = ownClan(player);
      const self = memberOf(clan, player.profile.id)!;
      const { id: pos } = needRow('clanPos', value);
      if (pos === self.clanPos) return;
      if (pos === ClanPos.LEADER) crown(player.world, clan, self);
      else appoint(player.world, clan, self, pos, stepDown(player, clan));
    },
    '仙盟等級 (1-6)'(player, value) {
      const clan = ownClan(player);
      todayOf(player.world, clan);
      showClan(player.world, Object.assign(clan, { level: needRow('clan', value).level, exp: 0 }));
    },

    有人申請入盟(player) {
      const clan = ownClan(player);
      const isFree = (id: number) => !clanWith(player.world, id) && !clan.applicants.includes(id);
      const { profileId } = residents.find(({ profileId }) => isFree(profileId)) ?? player.refuse('沒有人可以申請');
      if (clan.handJoin) addApplication(player.world, clan, profileId);
      else admit(player.world, clan, profileId);
    },
    '盟友捐獻 (1-3)'(player, level) {
      const clan = ownClan(player);
      countDonation(player.world, clan, any(residentsOf(player, clan)).profileId, Number(level) || 3);
    },
    盟友翻牌(player) {
      const clan = ownClan(player);
      countDraw(player.world, clan, any(residentsOf(player, clan)).profileId, any(rowsOf('clanLottery')).id);
    },
    盟友退出(player) {
      const clan = ownClan(player);
      release(player.world, clan, follower(player, clan).profileId);
    },
    盟友任命別人(player) {
      const clan = ownClan(player);
      const member = follower(player, clan);
      const pos = member.clanPos === ClanPos.MEMBER ? ClanPos.ELITE : ClanPos.MEMBER;
      appoint(player.world, clan, member, pos, residentsOf(player, clan)[0].profileId);
    },
    被踢出仙盟(player) {
      const clan = ownClan(player);
      release(player.world, clan, player.profile.id, stepDown(player, clan));
    },
    盟友彈劾盟主(player) {
      const clan = ownClan(player);
      crown(player.world, clan, follower(player, clan), true);
    },
  },
});
