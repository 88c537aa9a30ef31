import { JADE } from '@/conf/goods';
import { chance } from '@/engine/time/sources';
import { area } from '../../game/area';
import { count, flag, int, text } from '../../game/args';
import { awakeNeighbours, playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { played } from '../../game/today';
import type { World } from '../../game/World';
import { needRow, row } from '../../sheets';
import { isSoundName } from '../account/names';
import { constant } from '../item/things';
import { kindOf, MUTUAL, tieOf, tiesOf } from '../social/relations';
import { kinds } from './kinds';
import {
  addOffer,
  BREEDINGS,
  drawMood,
  endOffer,
  infoOf,
  isBreeding,
  isBusy,
  isTired,
  motherOf,
  offerOf,
  offersIn,
  recordOf,
} from './mothers';

const CHANGED = 1492;
const RECEIVED = 1493;
const OFFERED = 1494;
const OFFERS = 1495;
const UNMATCHED = 1496;
const MATCHED = 1497;
const MOOD = 1499;
const INVITED = 1500;
const INVITATION = 1501;
const ACCEPTED = 1502;
const REMOVED = 1503;
const PARTNER_BUSY = 1504;
const ABANDONED = 1505;
const FRIENDS = 1506;
const FINISHED = 1507;
const LEVEL_AWARD = 1508;
const INVITATIONS = 1509;
const NAME_REFUSED = 1510;
const RENAMED = 1511;
const BOUGHT = 1513;
const SELF_BUSY = 1517;
const NOT_WITHDRAWN = 1518;
const WITHDRAWN = 1520;
const INVITATIONS_CHANGED = 1528;
const PARTNER_TIRED = 1529;

const CARDS = 8;
const FINISH_COST = 7003;
const RENAME_COST = 7004;
const BAG_LIMIT = 7013;
const OFFER_PAUSE = 3 * 3_600_000;
const BREEDING_TIME = 3_600_000;
/** How long a neighbour takes to answer an offer or an invitation. */
const ANSWER_TIME = 20_000;
const EXP = 12;
const LUCK = 0.12;

const isFull = (player: Player) =>
  player.bag.items.filter(({ packIndex }) => packIndex === CARDS).length >= Number(constant(BAG_LIMIT));

/** Why he can't breed now; empty when he can. */
function hindranceOf(player: Player): string {
  if (isBreeding(player)) return '您的蠱母正在培育中';
  if (player.counter(BREEDINGS).left < 1) return '今日培育次數不足';
  return isFull(player) ? '靈蠱背包已達上限，先前往合成吧！' : '';
}

/** Those whom she has invited can't have her any more. */
function withdrawInvitations(world: World, profileId: number) {
  for (const role of world.roles) {
    const mother = motherOf(role);
    if (!mother.invites.includes(profileId)) continue;
    mother.invites = mother.invites.filter((id) => id !== profileId);
    mother.unseen = Math.min(mother.unseen, mother.invites.length);
    role.push(INVITATIONS_CHANGED, listInvitations(role));
  }
}

/** The player's side of a match. */
function beginBreeding(player: Player, partnerId: number) {
  const { world, profile } = player;
  const mother = motherOf(player);
  player.counter(BREEDINGS).spend();
  Object.assign(mother, {
    received: false,
    matchCount: mother.matchCount + 1,
    matchLevel: infoOf(world, partnerId).level,
    nextBornTime: world.clock.now() + BREEDING_TIME,
  });
  endOffer(world, profile.id);
  withdrawInvitations(world, profile.id);
}

/** Both begin; a neighbour's own breeding is of no account. */
function matchWith(player: Player, partnerId: number, code: typeof MATCHED | typeof ACCEPTED) {
  const { world, profile } = player;
  const partner = playerOf(world, partnerId);
  beginBreeding(player, partnerId);
  endOffer(world, partnerId);
  player.push(MATCHED, recordOf(player));
  if (!partner) return;
  beginBreeding(partner, profile.id);
  partner.push(code, recordOf(partner));
}

const refuseMatch = (player: Player, why: string) => player.refuse([UNMATCHED, why]);

const listInvitations = (player: Player) =>
  motherOf(player).invites.map((profileId) => {
    const { id: _, ...info } = infoOf(player.world, profileId);
    return { ...info, profileId };
  });

function invite(player: Player, inviterId: number) {
  const mother = motherOf(player);
  if (mother.invites.includes(inviterId)) return;
  mother.invites.push(inviterId);
  mother.unseen++;
  player.push(INVITATION, mother.unseen);
}

/** A neighbour takes up what the player offers, if he still can. */
function answerLater(
  { world, account, server }: Player,
  partnerId: number,
  stands: (player: Player) => boolean,
  code: typeof MATCHED | typeof ACCEPTED,
) {
  world.after(ANSWER_TIME, () => {
    const player = world.player(account, server);
    if (!stands(player) || hindranceOf(player)) return;
    beginBreeding(player, partnerId);
    player.push(code, recordOf(player));
  });
}

/** By the better of the two. */
function breed(player: Player, isLucky: boolean): Goods[] {
  const { level, matchLevel } = motherOf(player);
  const { floorGuCount, ceilGuCount, sureColor } = needRow('guMuLevel', Math.max(level, matchLevel));
  const born = floorGuCount! + Math.floor(chance() * (ceilGuCount! - floorGuCount! + 1));
  const possible = kinds.filter(({ color }) => color <= sureColor!);
  // One of the best quality is sure; the others are mostly common.
  return Array.from({ length: isLucky ? Math.ceil(born * 1.5) : born }, (_, i) => {
    const wanted = i === 0 ? sureColor! : 3 + Math.floor(chance() ** 2 * (sureColor! - 2));
    const some = possible.filter(({ color }) => color === wanted);
    return { id: some[Math.floor(chance() * some.length)].card, num: 1 };
  });
}

function gainExp(player: Player) {
  const mother = motherOf(player);
  mother.exp += EXP + 4 * mother.matchLevel;
  for (let need = needRow('guMuLevel', mother.level).consumeExp!; need && mother.exp >= need; ) {
    mother.exp -= need;
    mother.level++;
    need = needRow('guMuLevel', mother.level).consumeExp!;
  }
}

const luckOf = area('guMotherLuck', () => ({ isNext: false }));

export default remote({
  today: [played(BREEDINGS), ['receiveGuMuLevelAward', 4]],

  methods: {
    renameGuMu: takes([text], (player, name) => {
      const mother = motherOf(player);
      if (!isSoundName(name)) player.refuse([NAME_REFUSED, '名稱不合規！']);
      if (mother.changeNameCount) player.bag.take([{ id: JADE, num: Number(constant(RENAME_COST)) }]);
      mother.name = name;
      mother.changeNameCount++;
      player.push(RENAMED, { name, changeNameCount: mother.changeNameCount });
    }),

    receiveGuMuLevelAward: takes([int], (player, level) => {
      const mother = motherOf(player);
      const { awards = [] } = row('guMuLevel', level) ?? player.refuse('獎勵不存在');
      if (!awards.length || level > mother.level || mother.levelAwardReceiveds.includes(level)) {
        player.refuse('無法領取該獎勵');
      }
      mother.levelAwardReceiveds.push(level);
      player.bag.give(awards, true);
      player.push(LEVEL_AWARD, level);
    }),

    buyCount: takes([count], (player, num) => {
      player.counter(BREEDINGS).buy(num);
      player.push(BOUGHT, num);
    }),

    getGuInfoList: takes([], (player) => player.push(OFFERS, offersIn(player.world))),

    match: takes([int], (player, id) => {
      const { world, profile } = player;
      const offer = offerOf(world, id);
      const partner = playerOf(world, id);
      const hindrance = hindranceOf(player);
      if (hindrance) refuseMatch(player, hindrance);
      if (!offer || offer.endTime <= world.clock.now() || id === profile.id || (partner && hindranceOf(partner))) {
        refuseMatch(player, '對方的蠱母已找到搭檔');
      } else if (motherOf(player).level < offer.limit) refuseMatch(player, '您的蠱母等級未達對方要求');
      else matchWith(player, id, MATCHED);
    }),

    sendGuMuInfo: takes([int], (player, limit) => {
      const mother = motherOf(player);
      const { world, profile } = player;
      const now = world.clock.now();
      if (!row('guMuLevel', limit)) player.refuse('等級不存在');
      if (mother.lastSendTime && mother.lastSendTime + OFFER_PAUSE > now) player.refuse('已發佈過培育資訊');
      const hindrance = hindranceOf(player);
      if (hindrance) player.refuse(hindrance);
      mother.lastSendTime = now;
      addOffer(player, limit);
      player.push(OFFERED, {
        lastSendTime: now,
        info: { ...infoOf(world, profile.id), ...offerOf(world, profile.id)! },
      });
      const taker = awakeNeighbours.find(
        ({ profileId }) => !isBusy(profileId) && infoOf(world, profileId).level >= limit,
      );
      if (taker) answerLater(player, taker.profileId, () => !!offerOf(world, profile.id), MATCHED);
    }),

    cancelGuMuMsg: takes([], (player) => {
      const { world, profile } = player;
      if (!offerOf(world, profile.id)) player.refuse([NOT_WITHDRAWN, !isBreeding(player)]);
      endOffer(world, profile.id);
      player.push(WITHDRAWN, null);
    }),

    fastFinish: takes([], (player) => {
      const mother = motherOf(player);
      const now = player.world.clock.now();
      if (mother.received || mother.nextBornTime <= now) player.refuse('沒有正在進行的培育');
      const [id, num] = constant(FINISH_COST).split('_').map(Number);
      if (mother.matchCount > 1) player.bag.take([{ id, num }]);
      mother.nextBornTime = now;
      player.push(FINISHED, recordOf(player));
    }),

    receiveGuMuAward: takes([], (player) => {
      const mother = motherOf(player);
      if (mother.received || mother.nextBornTime > player.world.clock.now()) player.refuse('培育尚未完成');
      const luck = luckOf(player);
      const superRate = luck.isNext || chance() < LUCK;
      luck.isNext = false;
      const awardItems = breed(player, superRate);
      player.bag.give(awardItems, true);
      gainExp(player);
      Object.assign(mother, { received: true, nextBornTime: 0, matchLevel: 0 });
      player.push(RECEIVED, { guMuVO: recordOf(player), awardItems, superRate });
    }),

    getFriendGuList: takes([], (player) => {
      const ties = Object.entries(tiesOf(player)).filter(([, tie]) => kindOf(tie) === MUTUAL);
      player.push(
        FRIENDS,
        ties.map(([id]) => infoOf(player.world, Number(id))),
      );
    }),

    sendGuMuInfoToFriend: takes([int], (player, id) => {
      const { world, profile } = player;
      const friend = playerOf(world, id);
      if (kindOf(tieOf(player, id)) !== MUTUAL) player.refuse('對方不是您的好友');
      if (hindranceOf(player)) player.refuse([SELF_BUSY, id]);
      if (friend ? isBreeding(friend) : isBusy(id)) player.refuse([PARTNER_BUSY, id]);
      if (friend ? friend.counter(BREEDINGS).left < 1 : isTired(id)) player.refuse([PARTNER_TIRED, id]);
      player.push(INVITED, id);
      if (friend) invite(friend, profile.id);
      else if (infoOf(world, id).online) answerLater(player, id, () => true, ACCEPTED);
    }),

    openInvitedList: takes([], (player) => {
      motherOf(player).unseen = 0;
      player.push(INVITATIONS, listInvitations(player));
    }),

    operateGuMuInvite: takes([int, flag], (player, id, yes) => {
      const mother = motherOf(player);
      const partner = playerOf(player.world, id);
      if (!mother.invites.includes(id)) refuseMatch(player, '邀請已過期！');
      const hindrance = yes && (hindranceOf(player) || (partner && hindranceOf(partner) && '對方的蠱母已找到搭檔'));
      if (hindrance) refuseMatch(player, hindrance);
      mother.invites = mother.invites.filter((other) => other !== id);
      player.push(REMOVED, id);
      if (yes) matchWith(player, id, ACCEPTED);
    }),

    clearInviteList: takes([], (player) => {
      Object.assign(motherOf(player), { invites: [], unseen: 0 });
      player.push(REMOVED, 0);
    }),
  },

  areas: (player) => ({ guData: { guMu: { ...recordOf(player), inviteNum: motherOf(player).unseen } } }),

  daily(player) {
    const mother = motherOf(player);
    mother.mood = drawMood();
    player.push(MOOD, mother.mood);
  },

  switches: {
    蠱母培育完成(player) {
      const mother = motherOf(player);
      if (mother.received) player.refuse('沒有正在進行的培育');
      mother.nextBornTime = player.world.clock.now();
      player.push(CHANGED, recordOf(player));
    },
    下次培育幸運: (player) => void (luckOf(player).isNext = true),
    收到蠱母邀請(player) {
      const { invites } = motherOf(player);
      const inviter = awakeNeighbours.find(({ profileId }) => !invites.includes(profileId));
      if (inviter) invite(player, inviter.profileId);
    },
    蠱母培育中止(player) {
      Object.assign(motherOf(player), { received: true, nextBornTime: 0, matchLevel: 0 });
      player.push(ABANDONED, recordOf(player));
    },
    蠱母換心情(player) {
      const mother = motherOf(player);
      mother.mood = (mother.mood % 4) + 1;
      player.push(MOOD, mother.mood);
    },
  },
});
