import { Channel } from '@/conf/ChannelConstants';
import { ChatConstants, ChatType } from '@/conf/ChatConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { MINUTE } from '@/utils/spans';
import { area, shared } from '../../game/area';
import { flag, int, optional, record, text } from '../../game/args';
import { globalInfoOf } from '../../game/globalInfo';
import { neighbours, personOf, personOfPlayer, playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row } from '../../sheets';
import { ownCrop } from '../career/farmer';
import { ownPhoto } from '../career/fisher';
import { ownPrey } from '../career/hunter';
import { hasAntique } from '../devil/collectionRO';
import { guOf } from '../gu/gus';
import { cardOf } from '../gu/kinds';
import { progress } from '../quests/quests';
import { deliver, note, partnerRecord, talksOf, whisper, writeTo } from '../quests/talks';
import { groupIn, linesFor, post, say, tell, withdraw, write } from './chat';
import { answer, flood, startChatter } from './chatter';
import { tieOf } from './relations';

const HORN = 2002;
const HORN_CANCELLED = 2003;
const TEMPLATE_HORN = 2004;
const MUTED = 2012;
const PRIVATE_REFUSED = 2013;
const PRIVATE_SENT = 2015;
const PRIVATE_STARTED = 2016;
const LINES = 2019;

/** Two messages that left in time may arrive closer together. */
const LEEWAY = 1000;
const FORBIDDEN = /外掛|私服/g;

const speechOf = area('speech', () => ({ mutedUntil: 0, saidAt: 0, shownAt: 0 }));
const hornsOf = shared('horns', () => ({ lastId: 0 }));

function checkMuted(player: Player) {
  if (speechOf(player).mutedUntil > player.world.clock.now()) player.refuse([MUTED, '您已被禁言，暫時無法發言']);
}

/** What the player has typed, as others may read it. */
function wordsOf(player: Player, typed: string, checkWords: boolean): string {
  checkMuted(player);
  const words = typed.trim();
  if (!words) player.refuse('發言資訊不能為空！');
  if (words.length > ChatConstants.MAX_LENGTH) player.refuse('輸入文本過長！');
  return checkWords ? words.replace(FORBIDDEN, (word) => '＊'.repeat(word.length)) : words;
}

function checkWait(player: Player, since: 'saidAt' | 'shownAt', wait: number) {
  const now = player.world.clock.now();
  if (now - speechOf(player)[since] < wait - LEEWAY) player.refuse('你發言太快啦，喝杯茶休息一下吧！');
  speechOf(player)[since] = now;
}

function countAreaMessage(player: Player) {
  if (!globalInfoOf(player.world).areaOnline) player.refuse('跨服連線已中斷，請稍後再試');
  const today = player.counter(CounterId.AREA_CHAT);
  if (today.left >= needRow('vip', player.profile.vip).areaChat!) {
    player.refuse('今日跨服聊天次數已達上限，提升VIP等級可獲得更多次數！');
  }
  today.add(1);
}

function partnerOf(player: Player, profileId: number) {
  const refuse = (why: string) => player.refuse([PRIVATE_REFUSED, why]);
  const { banned, bannedBy } = tieOf(player, profileId);
  if (profileId === player.profile.id) refuse('不能和自己私聊');
  if (banned) refuse('請先將對方移出黑名單');
  if (bannedBy) refuse('對方拒收你的訊息');
  return personOf(player.world, profileId) ?? refuse('玩家不存在');
}

function show(player: Player, content: string, templateId = 0) {
  checkMuted(player);
  checkWait(player, 'shownAt', ChatConstants.SHOW_WAIT);
  say(player, Channel.WORLD, content, { type: ChatType.SHOW, ...(templateId && { item: { id: templateId, num: 1 } }) });
}

function blowHorn({ world }: Player, content: string, delay = 0) {
  const startTime = world.clock.now() + delay;
  tell(world, {}, HORN, { id: ++hornsOf(world).lastId, content, startTime, endTime: startTime + 10 * MINUTE });
}

export default remote({
  methods: {
    chatMsg: takes(
      [record({ channel: int, content: text }), optional(flag, true), optional(flag, true)],
      (player, { channel, content }, checkWords, checkLimits) => {
        const words = wordsOf(player, content, checkWords);
        if (channel === Channel.AREA || groupIn(player, channel)) countAreaMessage(player);
        else if (channel === Channel.CLAN && !player.profile.clanId) player.refuse('您還沒有加入仙盟');
        else if (channel !== Channel.CLAN && channel !== Channel.WORLD) player.refuse('無法在這個頻道發言');
        const wait = channel === Channel.AREA ? ChatConstants.AREA_WAIT : ChatConstants.WAIT;
        if (checkLimits && channel !== Channel.CLAN) checkWait(player, 'saidAt', wait);
        say(player, channel, words);
        progress(player, 'chat');
      },
    ),

    areaGetChatMsg: (player) => {
      startChatter(player.world);
      player.push(LINES, linesFor(player));
    },

    startPrivateChat: takes([int], (player, profileId) => {
      partnerOf(player, profileId);
      player.push(PRIVATE_STARTED, partnerRecord(player, profileId));
    }),

    sendPrivateChatMsg: takes(
      [record({ toId: int, content: text }), optional(flag, true)],
      (player, { toId, content }, checkWords) => {
        const words = wordsOf(player, content, checkWords);
        const message = writeTo(player, personOfPlayer(player), partnerOf(player, toId), words);
        note(player, toId, message);
        player.push(PRIVATE_SENT, partnerRecord(player, toId, [message]));
        const partner = playerOf(player.world, toId);
        if (partner) deliver(partner, message);
        else answer(player, toId);
        progress(player, 'chat');
      },
    ),

    /** The conversation has been read. */
    removePrivateChatMember: takes([int], (player, profileId) => {
      const talk = talksOf(player)[profileId];
      if (talk) talk.unReadCount = 0;
    }),

    showItem: takes([int], (player, id) => show(player, '快來看看我的寶貝！', player.bag.item(id).templateId)),
    showCollectionItem: takes([int], (player, templateId) => {
      if (!hasAntique(player, templateId)) player.refuse('該古董尚未啟動');
      show(player, '剛得了一件古董，請各位掌掌眼！', templateId);
    }),
    showGu: takes([int], (player, id) => show(player, '這是我養的靈蠱！', cardOf(guOf(player, id).templateId))),
    showFishPhoto: takes([int], (player, id) => {
      const { name, itemTemplateId, weight } = ownPhoto(player, id);
      show(player, `我釣到了<#o>${weight}斤<#n>的<#g>${name}<#n>！`, itemTemplateId);
    }),
    showHuntPhoto: takes([int], (player, id) => {
      const { name, itemTemplateId, age } = ownPrey(player, id);
      show(player, `我獵到了<#o>${age}年<#n>的<#g>${name}<#n>！`, itemTemplateId);
    }),
    showPlantPhoto: takes([int], (player, id) => {
      const { name, itemTemplateId, reap } = ownCrop(player, id);
      show(player, `我一塊地收了<#o>${reap}斤<#n>的<#g>${name}<#n>！`, itemTemplateId);
    }),
  },

  areas: (player) => ({
    chatData: { privateMemberList: Object.keys(talksOf(player)).map((id) => partnerRecord(player, Number(id))) },
  }),

  switches: {
    '別人發言 (文字)': ({ world }, words) => post(world, write(world, neighbours[0], Channel.WORLD, words)),
    '別人用喇叭 (文字)': ({ world }, words) =>
      post(world, write(world, neighbours[0], Channel.WORLD, words, { horn: true })),
    '別人私聊 (文字)': (player, words) => whisper(player, neighbours[0], words),
    '洗版一分鐘 (每秒幾則)': ({ world }, rate) => flood(world, Math.min(Number(rate) || 50, 100)),
    撤回最後一則: (player) => withdraw(player.world, linesFor(player).at(-1)?.id ?? 0),
    '跑馬燈 (文字)': (player, words) => blowHorn(player, words),
    '十秒後跑馬燈 (文字)': (player, words) => blowHorn(player, words, 10_000),
    取消最後的跑馬燈: ({ world }) => tell(world, {}, HORN_CANCELLED, hornsOf(world).lastId),
    '範本跑馬燈 (id)': (player, id) => {
      const { world, profile } = player;
      const hornTemplateId = row('horn', id)?.id ?? player.refuse('範本不存在');
      const line = { sendTime: world.clock.now(), channel: Channel.SYSTEM, type: ChatType.SYSTEM };
      tell(world, {}, TEMPLATE_HORN, { hornTemplateId, params: [profile.name, '聽潮'], ...line });
    },
    '禁言 (分鐘)': (player, minutes) => {
      speechOf(player).mutedUntil = player.world.clock.now() + (Number(minutes) || 0) * MINUTE;
    },
  },
});
