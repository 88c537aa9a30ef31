import { Channel } from '@/conf/ChannelConstants';
import { ChatConstants } from '@/conf/ChatConstants';
import type { ChatRecord } from '@/model/meta/social/ChatMsg';
import { MINUTE } from '@/utils/spans';
import { area } from '../../game/area';
import { neighbours, personOf, personOfPlayer } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { type Speaker, sexOf, write } from '../social/chat';

const RECEIVED = 2014;

interface Talk {
  unReadCount: number;
  chatMsgList: ChatRecord[];
}

/** A player's private conversations, by the partner's id. Who has played for long finds a word from a friend. */
const talks = area('talks', (player) => {
  const byPartner: Record<number, Talk> = {};
  if (!player.practised) return { byPartner };
  const sendTime = player.world.clock.now() - 20 * MINUTE;
  const word = write(player.world, neighbours[1], Channel.PRIVATE, '今晚燈會，渡口見？$4', { sendTime });
  byPartner[neighbours[1].profileId] = { unReadCount: 1, chatMsgList: [word] };
  return { byPartner };
});

export const talksOf = (player: Player) => talks(player).byPartner;

/** A partner as the client gets him, with all that is kept of the conversation unless the messages are named. */
export function partnerRecord(player: Player, memberId: number, chatMsgList?: ChatRecord[]) {
  const { name, avatar, avatarBox, bodyAssets } = personOf(player.world, memberId)!;
  const talk = talksOf(player)[memberId] ?? { unReadCount: 0, chatMsgList: [] };
  return {
    memberId,
    name,
    sex: sexOf(player.world, memberId),
    avatar,
    avatarBox,
    bodyAssets,
    unReadCount: talk.unReadCount,
    chatMsgList: chatMsgList ?? talk.chatMsgList,
  };
}

/** Adds a message to the player's side of a conversation. */
export function note(player: Player, partnerId: number, message: ChatRecord): Talk {
  const talk = (talksOf(player)[partnerId] ??= { unReadCount: 0, chatMsgList: [] });
  talk.chatMsgList = [...talk.chatMsgList, message].slice(-ChatConstants.KEPT);
  return talk;
}

/** A private message reaches the player, or waits for him. */
export function deliver(player: Player, message: ChatRecord) {
  const fromId = message.fromId!;
  note(player, fromId, message).unReadCount++;
  player.push(RECEIVED, partnerRecord(player, fromId, [message]));
}

export function writeTo({ world }: Player, from: Speaker, to: Speaker, content: string): ChatRecord {
  return write(world, from, Channel.PRIVATE, content, { toId: to.profileId, toName: to.name });
}

/** One whom nobody plays writes to the player. */
export function whisper(player: Player, from: Speaker, content: string) {
  deliver(player, writeTo(player, from, personOfPlayer(player), content));
}
