import { Channel } from '@/conf/ChannelConstants';
import { ChatConstants, ChatType } from '@/conf/ChatConstants';
import type { AnswerCode } from '@/core/mvc';
import { escapeText } from '@/engine/text/markup';
import type { ChatRecord } from '@/model/meta/social/ChatMsg';
import { shared } from '../../game/area';
import { type Person, personOfPlayer, playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { Payload } from '../../game/protocol';
import type { World } from '../../game/World';

const SAID = 2001;
const WITHDRAWN = 2017;
const CHANGED = 2020;

/** Who may read a line. What is left out doesn't matter. */
export interface Audience {
  server?: string;
  clanId?: number;
  /** Those who stand together in that channel of a feature's own. */
  group?: { channel: number; name: string };
}

declare module '../../game/remote' {
  interface Remote {
    /** Channels of its own: who shares one with the player, under any name; null when he has no part in it. */
    channels?: Record<number, (player: Player) => string | null>;
  }
}

export const groupIn = (player: Player, channel: number) =>
  player.world.remotes.find('channels', channel)?.(player) ?? null;

export type Speaker = Pick<Person, 'profileId' | 'name' | 'level' | 'avatar' | 'avatarBox' | 'bodyAssets'>;

/** What was said last in each channel. */
const chatOf = shared('chat', () => ({ lines: [] as { record: ChatRecord; audience: Audience }[], nextId: 1 }));

/** Makes a name safe within a tagged text. */
export const plain = (text: string) => escapeText(text).replaceAll('#n', '&#35;n');

export const sexOf = (world: World, profileId: number) =>
  playerOf(world, profileId)?.profile.sex ?? 1 + (profileId % 2);

/** A message with a number of its own. Sender and time are the server's business, whatever a client claims. */
export function write(
  world: World,
  from: Speaker | null,
  channel: number,
  content: string,
  more?: Partial<ChatRecord>,
) {
  const sender = from && {
    fromId: from.profileId,
    fromName: from.name,
    level: from.level,
    fromSex: sexOf(world, from.profileId),
    fromAvatar: from.avatar,
    fromAvatarBox: from.avatarBox,
    fromBodyAssets: from.bodyAssets,
  };
  const type = from ? ChatType.TEXT : ChatType.SYSTEM;
  const id = chatOf(world).nextId++;
  return { id, channel, type, content, sendTime: world.clock.now(), ...sender, ...more } as ChatRecord;
}

/** Keeps a message for those who come later, and tells nobody. */
export function keep(world: World, { horn, ...record }: ChatRecord, audience: Audience = {}) {
  const { lines } = chatOf(world);
  lines.push({ record, audience });
  const same = lines.filter((line) => line.record.channel === record.channel);
  if (same.length > ChatConstants.KEPT) lines.splice(lines.indexOf(same[0]), 1);
}

/** Sends a message to everybody who may read it. */
export function post(world: World, record: ChatRecord, audience: Audience = {}) {
  keep(world, record, audience);
  tell(world, audience, SAID, record);
}

/** A player says something to those who share the channel with him. */
export function say(player: Player, channel: number, content: string, more?: Partial<ChatRecord>) {
  const { world } = player;
  post(world, write(world, personOfPlayer(player), channel, content, more), audienceOf(player, channel));
}

export function audienceOf(player: Player, channel: number): Audience {
  if (channel === Channel.AREA) return {};
  const name = groupIn(player, channel);
  if (name !== null) return { group: { channel, name } };
  const { server, profile } = player;
  return channel === Channel.CLAN ? { server, clanId: profile.clanId } : { server };
}

/** What is kept of the channels that a player may read, the oldest first. Channels of features are asked for apart. */
export const linesFor = (player: Player, inGroups = false): ChatRecord[] =>
  chatOf(player.world).lines.flatMap(({ record, audience }) =>
    !!audience.group === inGroups && mayRead(player, audience) ? record : [],
  );

/** Gives a message another text. Clients hold messages for longer than the server, so it need not be kept any more. */
export function rewrite(world: World, record: ChatRecord) {
  const line = chatOf(world).lines.find((one) => one.record.id === record.id);
  if (line) line.record = { ...record };
  tell(world, line?.audience ?? {}, CHANGED, record);
}

export function withdraw(world: World, id: number) {
  const chat = chatOf(world);
  chat.lines = chat.lines.filter(({ record }) => record.id !== id);
  tell(world, {}, WITHDRAWN, id);
}

export function tell<Code extends AnswerCode>(world: World, audience: Audience, code: Code, ...payload: Payload<Code>) {
  for (const player of world.online) if (mayRead(player, audience)) player.push(code, ...payload);
}

const mayRead = (player: Player, { server = player.server, clanId, group }: Audience) =>
  server === player.server &&
  (clanId === undefined || clanId === player.profile.clanId) &&
  (!group || groupIn(player, group.channel) === group.name);
