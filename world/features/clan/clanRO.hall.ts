/*
 * Handles the running of a clan: who may join, how it presents itself and who holds which post.
 * Rights come from the sheet through managed, from a fixed post given to ownClan, or from
 * comparing two members in below. The methods check first, then change the clan directly or
 * through the helpers of members, and showClan passes on the changes made here to the clan's own
 * fields.
 */
import { Channel } from '@/conf/ChannelConstants';
import { JADE } from '@/conf/goods';
import { ClanPos } from '@/model/meta/clan/ClanPos';
import { flag, int, listOf, text } from '../../game/args';
import { type Clan, Log, levelOf, memberOf } from '../../game/clans';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow } from '../../sheets';
import { widthOf } from '../account/names';
import { say } from '../social/chat';
import { admit, appoint, crown, dropApplication, isFull, ownClan, release } from './members';
import { checkBadge, checkName } from './names';
import { applyRecord, constant, holders, note, showClan } from './records';

const APPLICATIONS = 51612;
const ANNOUNCED = 51621;
const RENAMED = 51622;
const BADGE_CHANGED = 51623;
const RECRUITED = 51624;

const RENAME_PRICE = 1805;
const ANNOUNCEMENT_WIDTH = 200;
const WAN = 10_000;
/** In ten thousands. */
const HIGHEST_DEMAND = 99_999;

/** Entries of the sheet "clanManage". */
const [ANSWER, BADGE, RENAME] = [1, 2, 3];

/**
 * Both the check and the way to the clan. Used inside Object.assign, it runs before anything is
 * assigned, so a refusal leaves the clan as it was.
 */
const managed = (player: Player, entry: number) => ownClan(player, needRow('clanManage', entry).posReq);

/** Nobody acts on his equal or better. */
function below(player: Player, clan: Clan, profileId: number) {
  const member = memberOf(clan, profileId) ?? player.refuse('該玩家已不在仙盟中');
  // A higher number is a higher post. Since equals are refused, nobody can pick himself either.
  if (member.clanPos >= player.profile.clanPos) player.refuse('許可權不足');
  return member;
}

function waiting(player: Player, clan: Clan, ids: number[]) {
  // Ids that no longer wait are passed over, and it refuses only if none is left. The order is
  // that of the applications: with 4, 7 and 9 waiting, a request for 9, 4 and 5 yields 4 and 9. It
  // is a new list, so callers may change the applicants while going through it.
  const found = clan.applicants.filter((id) => ids.includes(id));
  return found.length ? found : player.refuse('該申請已失效');
}

/** Who may, answers all who want to join. */
function answerAll(player: Player) {
  const clan = managed(player, ANSWER);
  for (const id of clan.applicants) {
    // Room is checked for each one, because every admission may take the last place. Those who
    // come after that are turned down.
    if (isFull(clan)) dropApplication(player.world, clan, id);
    else admit(player.world, clan, id, player.profile.id);
  }
}

export default remote({
  today: [answerAll],

  methods: {
    getApplyList(player) {
      const clan = managed(player, ANSWER);
      player.push(APPLICATIONS, { applyList: clan.applicants.map((id) => applyRecord(player.world, id)) });
    },

    /** As many as have room. */
    approveApply: takes([listOf(int)], (player, ids) => {
      const clan = managed(player, ANSWER);
      if (isFull(clan)) player.refuse('仙盟人數已滿');
      // Unlike answerAll, this leaves those who find no room among the applicants.
      for (const id of waiting(player, clan, ids)) if (!isFull(clan)) admit(player.world, clan, id, player.profile.id);
    }),

    refuseApply: takes([listOf(int)], (player, ids) => {
      const clan = managed(player, ANSWER);
      for (const id of waiting(player, clan, ids)) dropApplication(player.world, clan, id);
      showClan(player.world, clan);
    }),

    updateHandJoin: takes([flag], (player, handJoin) => {
      showClan(player.world, Object.assign(managed(player, ANSWER), { handJoin }));
    }),

    updateApplyFc: takes([int], (player, wan) => {
      if (wan < 0 || wan > HIGHEST_DEMAND) player.refuse(`戰力限制不能超過${HIGHEST_DEMAND}萬`);
      // The client sends the demand in ten thousands, but it is kept in full: 25 becomes 250,000.
      // Zero is allowed.
      showClan(player.world, Object.assign(managed(player, ANSWER), { applyFc: wan * WAN }));
    }),

    sendRecruitHornSure(player) {
      const { name, level } = managed(player, ANSWER);
      player.bag.take([{ id: JADE, num: needRow('formula', 'clanRecruit').prices![0] }]);
      say(player, Channel.WORLD, `${level}級仙盟「${name}」廣招同道，盼與諸位共闖江湖！`);
      player.push(RECRUITED);
    },

    updateClanHorn: takes([text], (player, horn) => {
      // The limit is on the width that widthOf measures, not on the number of characters, and
      // exactly 200 still passes.
      if (widthOf(horn) > ANNOUNCEMENT_WIDTH) player.refuse('公告內容過長');
      showClan(player.world, Object.assign(ownClan(player, ClanPos.ELDER), { horn }));
      player.push(ANNOUNCED);
    }),

    rename: takes([text], (player, name) => {
      const clan = managed(player, RENAME);
      // The name is checked before a free change or any jade is spent on it.
      checkName(player, name);
      // Free changes are used up first, and jade is charged only when none is left.
      if (clan.changeNameCount > 0) clan.changeNameCount--;
      else player.bag.take([{ id: JADE, num: constant(RENAME_PRICE) }]);
      clan.name = name;
      note(player.world, clan, Log.RENAMED, player.profile.name, name);
      showClan(player.world, clan);
      player.push(RENAMED);
    }),

    replaceBadgeId: takes([int], (player, badgeId) => {
      checkBadge(player, badgeId);
      showClan(player.world, Object.assign(managed(player, BADGE), { badgeId }));
      player.push(BADGE_CHANGED);
    }),

    clanAppoint: takes([int, int], (player, profileId, pos) => {
      const clan = ownClan(player);
      const member = below(player, clan, profileId);
      // The new post must lie below the player's own, so nobody can raise another to his own
      // level. The leader's post is handed on by changeLeader instead.
      if (pos < ClanPos.MEMBER || pos >= player.profile.clanPos) player.refuse('許可權不足');
      const { elder, elite } = levelOf(clan);
      // Only elders and elites are limited, by the clan's level. Any other post gives undefined
      // here and skips the count. With room for three elders and three in office, a fourth is
      // refused.
      const room = { [ClanPos.ELDER]: elder, [ClanPos.ELITE]: elite }[pos];
      if (room !== undefined && holders(clan, pos) >= room)
        player.refuse(`${needRow('clanPos', pos).name}人數已達上限！`);
      appoint(player.world, clan, member, pos, player.profile.id);
    }),

    changeLeader: takes([int], (player, profileId) => {
      const clan = ownClan(player, ClanPos.LEADER);
      // The leader must name somebody below him, which also rules out naming himself.
      crown(player.world, clan, below(player, clan, profileId));
    }),

    kickOut: takes([int], (player, profileId) => {
      const clan = ownClan(player);
      // No fixed post is asked for, because below already demands that the player stand higher
      // than the one he removes.
      release(player.world, clan, below(player, clan, profileId).profileId, player.profile.id);
    }),
  },
});
