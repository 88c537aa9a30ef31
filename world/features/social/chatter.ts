// What the neighbours say. They talk for some minutes after a player has come, and answer what he writes to them.

import { Channel } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { JADE } from '@/conf/goods';
import { MINUTE } from '@/utils/spans';
import { shared } from '../../game/area';
import { awakeNeighbours, FIRST_CLAN, neighbours } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { World } from '../../game/World';
import { askForHelp } from '../achieve/helpRequests';
import { talksOf, whisper } from '../quests/talks';
import { type Audience, keep, post, write } from './chat';
import { hasBanned } from './relations';

const PAUSE = 25_000;
const TYPING = 1500;

const WATER_WORDS = 18040101;

/** Which neighbour says it, where, and what. */
type Line = [neighbour: number, channel: number, text: string];

const BEFORE: Line[] = [
  [3, Channel.WORLD, '渡口的霧怎麼還不散$7'],
  [7, Channel.AREA, '隔壁伺服器來的，借個火$1'],
  [6, Channel.WORLD, '山魈打了三回都沒過，是該先升夥伴的等級，還是先湊齊一套裝備？'],
  [1, Channel.WORLD, '先升級，前排放個能扛的$2'],
  [0, Channel.CLAN, '今晚盟戰，還差兩人。'],
];

const LATER: Line[] = [
  [8, Channel.WORLD, '有人一起去迷霧林嗎？'],
  [4, Channel.WORLD, '今晚渡口的月亮好圓$3'],
  [10, Channel.WORLD, '便宜靈玉，私聊我'],
  [11, Channel.AREA, '你們那邊的燈會熱鬧嗎$17'],
  [0, Channel.CLAN, '記得捐獻，仙盟快升級了$19'],
  [3, Channel.WORLD, '十連又是一片藍$6$6$6'],
  [7, Channel.WORLD, '秤伯的秤到底準不準？'],
  [1, Channel.WORLD, '準，就是愛多收兩文$10'],
  [8, Channel.AREA, '路過，討杯茶喝$18'],
  [6, Channel.WORLD, '過了！多謝各位$20'],
];

const ANSWERS = ['在的，怎麼了？$1', '哈哈，有道理$2', '等我打完這一場。', '好，一言為定$19', '我也正想問你呢$9'];

const chatterOf = shared('chatter', () => ({ begun: false }));

/** Worlds in which they talk right now. */
const talking = new WeakSet<World>();

const audienceIn = (channel: number): Audience => (channel === Channel.CLAN ? { clanId: FIRST_CLAN } : {});

/** Somebody has come to listen. The first one finds that people have talked before. */
export function startChatter(world: World) {
  const chatter = chatterOf(world);
  if (!chatter.begun) writeHistory(world);
  chatter.begun = true;
  if (talking.has(world)) return;
  talking.add(world);
  LATER.forEach(([who, channel, text], i) => {
    const line = () => post(world, write(world, neighbours[who], channel, text), audienceIn(channel));
    world.after((i + 1) * PAUSE, line);
  });
  world.after((LATER.length + 1) * PAUSE, () => {
    askForHelp(world, neighbours[3], WATER_WORDS);
    talking.delete(world);
  });
}

/** A neighbour who is awake answers a private message. */
export function answer(player: Player, profileId: number) {
  const neighbour = awakeNeighbours.find((one) => one.profileId === profileId);
  if (!neighbour) return;
  player.world.after(TYPING, () => {
    const said = talksOf(player)[profileId].chatMsgList.filter(({ fromId }) => fromId === profileId).length;
    if (!hasBanned(player, profileId)) whisper(player, neighbour, ANSWERS[said % ANSWERS.length]);
  });
}

/** So many lines a second for a minute, as on the evening when a server opens. */
export function flood(world: World, perSecond: number) {
  for (let i = 0; i < perSecond * 60; i++) {
    const text = `${LATER[i % LATER.length][2]} (${i + 1})`;
    const line = () => post(world, write(world, awakeNeighbours[i % awakeNeighbours.length], Channel.WORLD, text));
    world.after((i * 1000) / perSecond, line);
  }
}

function writeHistory(world: World) {
  const ago = (minutes: number) => ({ sendTime: world.clock.now() - minutes * MINUTE });
  keep(world, write(world, null, Channel.SYSTEM, '江湖路遠，請友善發言，<#o>切勿輕信<#n>代儲與交易訊息。', ago(12)));
  const shown = { type: ChatType.SHOW, item: { id: JADE, num: 1 }, ...ago(11) };
  keep(world, write(world, neighbours[8], Channel.WORLD, '快來看看我的寶貝！', shown));
  BEFORE.forEach(([who, channel, text], i) => {
    keep(world, write(world, neighbours[who], channel, text, ago(10 - 2 * i)), audienceIn(channel));
  });
}
