import { JADE } from '@/conf/goods';
import { ClanPos } from '@/model/meta/clan/ClanPos';
import { flag, int, text } from '../../game/args';
import { type Clan, clanById, clansOf, clanWith, Log, leaderOf, newClan, rankedClans } from '../../game/clans';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { sendLetter } from '../mail/letters';
import { checkStanding } from '../quests/quests';
import { pushWarriors } from '../warrior/warriors';
import { markLate } from './battle';
import {
  addApplication,
  admit,
  dismiss,
  dropApplication,
  isFull,
  ownClan,
  release,
  seat,
  setPosition,
} from './members';
import { checkBadge, checkName } from './names';
import {
  clanFace,
  clanRanks,
  constant,
  listEntry,
  listReaders,
  note,
  roleOf,
  seekerOf,
  showClan,
  tell,
  wholeClan,
} from './records';

const RANKS = 2199;
const LIST = 51601;
const FOUNDED = 51603;
const APPLIED = 51604;
const WITHDRAWN = 51605;
const INFO = 51607;

const CLAN = 7001;
const FOUNDERS_GIFT = 30100001;
const FLAG_FOUNDER = 16;

/** How long a leader thinks about an application. */
const THINKS_MS = 8000;

/** Constants. */
const MOST_APPLICANTS = 1801;
const PRICE = 1804;
const FIRST_FOUNDERS = 1807;
const MOST_APPLICATIONS = 1809;

declare module '../../game/profile' {
  interface Profile {
    clanPos: number;
    clanJoinTime: number;
    clanLastExitTime: number;
    clanSkill: number;
  }
}

/** Why an application fails, as the client knows the reasons; 0 when it doesn't. */
function hindrance({ world, profile }: Player, clan?: Clan): number {
  const applied = clansOf(world).list.filter(({ applicants }) => applicants.includes(profile.id));
  if (!clan) return 2;
  if (profile.clanId) return 3;
  if (applied.includes(clan)) return 7;
  if (applied.length >= constant(MOST_APPLICATIONS)) return 1;
  if (isFull(clan)) return 4;
  if (clan.applicants.length >= constant(MOST_APPLICANTS)) return 5;
  return profile.fc < clan.applyFc ? 6 : 0;
}

/** Leaders whom nobody plays take whoever still wants to come. */
function approve({ world, profile }: Player, clan: Clan) {
  const isWanted = clan.applicants.includes(profile.id) && !isFull(clan);
  if (isWanted && !roleOf(world, leaderOf(clan).profileId)) admit(world, clan, profile.id);
}

function checkOpen(player: Player) {
  if (!player.hasFeature(CLAN)) player.refuse('功能尚未開放');
}

function showOnline({ world, profile }: Player) {
  const clan = clanWith(world, profile.id);
  if (clan) showClan(world, clan);
}

export default remote({
  standings: { clanJoin: ({ profile }) => (profile.clanId ? 1 : 0) },

  requirements: {
    401: ({ world, profile }, level) => (clanWith(world, profile.id)?.level ?? 0) >= level,
  },

  methods: {
    getClanRankList: (player) => player.push(RANKS, clanRanks(player.world)),

    getClanList(player) {
      const clanList = rankedClans(player.world).map((clan) => listEntry(player, clan));
      seekerOf(player).hasListOpen = !player.profile.clanId;
      player.push(LIST, { clanList, totalCount: clanList.length });
    },

    extListRoom(player) {
      seekerOf(player).hasListOpen = false;
    },

    getClanInfo: takes([flag], (player, openClan) =>
      player.push(INFO, { ...wholeClan(player.world, ownClan(player)), openClan }),
    ),

    applyJoin: takes([int], (player, clanId) => {
      const { world, profile } = player;
      checkOpen(player);
      const clan = clanById(world, clanId);
      const result = seekerOf(player).nextResult || hindrance(player, clan);
      seekerOf(player).nextResult = 0;
      player.push(APPLIED, { result, clanId });
      if (result || !clan) return;
      if (!clan.handJoin) admit(world, clan, profile.id);
      else {
        addApplication(world, clan, profile.id);
        world.after(THINKS_MS, () => approve(player, clan));
      }
    }),

    cancelApply: takes([int], (player, clanId) => {
      const clan = clanById(player.world, clanId);
      if (clan) dropApplication(player.world, clan, player.profile.id);
      player.push(WITHDRAWN, { clanId });
    }),

    createClan: takes([text, int], (player, name, badgeId) => {
      const { world, profile } = player;
      checkOpen(player);
      if (profile.clanId) player.refuse('您已擁有仙盟');
      if (!/^[\u4e00-\u9fa5]{2,6}$/.test(name)) player.refuse('名稱不合規！');
      checkName(player, name);
      checkBadge(player, badgeId);
      player.bag.take([{ id: JADE, num: constant(PRICE) }]);
      const clans = clansOf(world);
      if (clans.list.length < constant(FIRST_FOUNDERS) && !(profile.flags & FLAG_FOUNDER)) {
        const attachment = [{ id: FOUNDERS_GIFT, num: 1 }];
        sendLetter(player, { title: '開盟賀禮', content: '山門初立，薄禮一份，聊表賀意。', attachment });
      }
      const clan = newClan(clans.nextId++, name, badgeId);
      clans.list.push(clan);
      profile.flags |= FLAG_FOUNDER;
      seat(world, clan, profile.id, ClanPos.LEADER);
      markLate(world, clan);
      note(world, clan, Log.FOUNDED, profile.name);
      tell([player, ...listReaders(world)], FOUNDED, clanFace(world, clan));
      pushWarriors(player);
      checkStanding(player, 'clanJoin');
    }),

    exitClan(player) {
      const clan = ownClan(player);
      if (player.profile.clanPos === ClanPos.LEADER) player.refuse('你是盟主，請先轉讓該職位');
      release(player.world, clan, player.profile.id);
    },

    dismissClan(player) {
      const clan = ownClan(player, ClanPos.LEADER);
      if (clan.members.length > 1) player.refuse('你是盟主，請先轉讓該職位');
      dismiss(player, clan);
    },
  },

  areas: ({ world, profile }) => {
    const clan = clanWith(world, profile.id);
    const applyNum = clan && profile.clanPos >= ClanPos.ELDER ? clan.applicants.length : 0;
    return { clanData: { clan: clan ? wholeClan(world, clan) : null, applyNum } };
  },

  enter: showOnline,

  leave(player) {
    seekerOf(player).hasListOpen = false;
    showOnline(player);
  },

  profile: () => ({ clanPos: ClanPos.MEMBER, clanJoinTime: 0, clanLastExitTime: 0, clanSkill: 0 }),

  once: {
    /** Who has played for long begins in a clan. A resident keeps the seat warm for `player`. */
    clanSeat({ world, profile, account }) {
      const clan = clanById(world, profile.clanId);
      Object.assign(profile, { clanId: 0, clanPos: ClanPos.MEMBER });
      if (!clan) return;
      const leader = leaderOf(clan);
      const leads = account === 'player';
      if (leads) setPosition(world, leader, ClanPos.ELDER);
      seat(world, clan, profile.id, leads ? ClanPos.LEADER : ClanPos.MEMBER).contribution = leads ? 4200 : 900;
      profile.clanJoinTime = profile.createTime;
      showClan(world, clan);
    },
  },
});
