/*
 * Serves a daily round of gu rumours, three known ones and a hidden one, picked from the world's
 * day so that players of one world share the same set. Requests name a rumour by id, and kindFor
 * checks it against the present set before anything changes. Progress lies in a per-player area: a
 * hidden rumour can be found by the player or told by somebody else, and either event ends the
 * open calls for help about it. The daily reset and the operator's switch both go through renew.
 */
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { Channel } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { buttonTag } from '@/engine/text/markup';
import { chance } from '@/engine/time/sources';
import type { GuRumorRecord } from '@/model/meta/gu/GuRumor';
import { DAY } from '@/utils/spans';
import { area, shared } from '../../game/area';
import { int } from '../../game/args';
import { awakeNeighbours, personOfPlayer, playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { played } from '../../game/today';
import type { World } from '../../game/World';
import { needRow } from '../../sheets';
import { askForHelp, endRequests, isAsking } from '../achieve/helpRequests';
import { plain, say } from '../social/chat';
import { cardOf, DEW, kinds } from './kinds';
import { hiddenRumors, knownRumors, type RumorKind } from './rumorKinds';

const REFRESHED = 1514;
const RECEIVED = 1515;
const CHANGED = 1516;
const LOG = 1519;
const REFUSED = 1521;
/**
 * Carries a success text, for sharing as well as for helping.
 */
const HELPED = 1522;
const TOLD = 1523;
const FOUND = 1524;
const OUT_OF_DATE = 1525;
const ASKED = 1526;

const SCROLLS = 2155;
const A_DAY = 3;
/**
 * Ten minutes in milliseconds, counted from the player's last call, whichever rumour that was for.
 */
const HELP_PAUSE = 600_000;
/** How long a neighbour takes to answer a call for help. */
const ANSWER_TIME = 10_000;

/**
 * Only hidden rumours enter found, since findGuRumor turns visible ones away before the push. A
 * lastHelpTime of 0 lets the first call through.
 */
const rumorsOf = area('guRumors', () => ({
  finished: [] as number[],
  found: [] as number[],
  /** Hidden ones of which others have told, with their names. */
  told: {} as Record<number, string>,
  lastHelpTime: 0,
}));

/** An operator can go on to the next ones before the day ends. */
const turnOf = shared('guRumorTurn', () => ({ turn: 0 }));

function todays(world: World): RumorKind[] {
  const day = Math.floor(world.clock.dayStart() / DAY) + turnOf(world).turn;
  // Steps through the known rumours in blocks of three and starts over at the end. With 12 of them
  // there are 4 blocks, so day 7 gives 7 % 4 = 3 and a start of 9. The length must be a multiple
  // of A_DAY, or the remainder is no whole block number.
  const from = (day % (knownRumors.length / A_DAY)) * A_DAY;
  // The hidden one runs on a cycle of its own length, so it does not stay paired with the same
  // three.
  return [...knownRumors.slice(from, from + A_DAY), hiddenRumors[day % hiddenRumors.length]];
}

const recordsFor = (player: Player): GuRumorRecord[] =>
  todays(player.world).map(({ id, scene, x, y }) => ({
    id,
    scene,
    pointX: x,
    pointY: y,
    found: rumorsOf(player).found.includes(id),
  }));

/**
 * Ids of an earlier set end here in a refusal. Callers use the result unchecked, so refuse must
 * not return.
 */
const kindFor = (player: Player, id: number): RumorKind =>
  todays(player.world).find((kind) => kind.id === id) ?? player.refuse('傳聞已重置');

function renew(player: Player) {
  // The time of the last call for help is left out on purpose of this reset, so the pause runs on
  // into the new set. The records pushed next read the emptied lists and so show nothing as found.
  Object.assign(rumorsOf(player), { finished: [], found: [], told: {} });
  player.push(REFRESHED, recordsFor(player));
}

/** Somebody tells the player where a hidden one is. */
function tell(player: Player, id: number, name: string) {
  rumorsOf(player).told[id] = name;
  player.push(TOLD, { guRumorId: id, name });
  endRequests(player.world, player.profile.id, id, { responder: name });
}

export default remote({
  today: [played(SCROLLS)],

  methods: {
    getHideGuRumorLog: takes([], (player) => {
      const { world } = player;
      const hidden = todays(world).filter(({ hide }) => hide);
      // The neighbours find every one of them.
      const finders = (id: number) => [
        ...awakeNeighbours.slice(0, 3).map(({ profileId }) => profileId),
        ...world.roles.filter((role) => rumorsOf(role).found.includes(id)).map(({ profile }) => profile.id),
      ];
      player.push(CHANGED, recordsFor(player));
      // Maps each hidden id to profile ids: up to three neighbours first, then the players of this
      // world who have it in found.
      player.push(LOG, Object.fromEntries(hidden.map(({ id }) => [id, finders(id)])));
    }),

    findGuRumor: takes([int], (player, id) => {
      const { found, told } = rumorsOf(player);
      // A visible or already found rumour is passed over without a message; only an id outside the
      // present set is refused.
      if (!kindFor(player, id).hide || found.includes(id)) return;
      found.push(id);
      player.push(FOUND, id);
      if (told[id]) player.push(OUT_OF_DATE, id);
      endRequests(player.world, player.profile.id, id, { selfFind: 1 });
    }),

    guRumorReceive: takes([int], (player, id) => {
      const { color } = kindFor(player, id);
      const { finished } = rumorsOf(player);
      // Has to come before the spend, or a repeated request would cost a scroll count. The id
      // joins finished only after the spend, so a spend that throws leaves the rumour open.
      if (finished.includes(id)) player.refuse('當前蠱母傳聞已完成');
      player.counter(SCROLLS).spend();
      const some = kinds.filter((kind) => kind.color === color);
      // One random card of the rumour's own colour, plus dew by colour: colour 4 gives 8. At least
      // one kind must exist for each rumour colour, or there is no card to draw.
      const awards = [
        { id: cardOf(some[Math.floor(chance() * some.length)].id), num: 1 },
        { id: DEW, num: 2 * color },
      ];
      finished.push(id);
      player.bag.give(awards, true);
      player.push(RECEIVED, { guRumorId: id, awards });
    }),

    seekHelp: takes([int], (player, id) => {
      const { world, account, server, profile } = player;
      const own = rumorsOf(player);
      const now = world.clock.now();
      if (!kindFor(player, id).hide || own.found.includes(id)) player.refuse([REFUSED, '該傳聞無需求助']);
      // Exactly ten minutes after the last call a new one is allowed again.
      if (own.lastHelpTime + HELP_PAUSE > now) player.refuse([REFUSED, '求助過於頻繁，請稍後再試']);
      own.lastHelpTime = now;
      player.push(ASKED, now);
      askForHelp(world, personOfPlayer(player), id, { server });
      // The player is looked up afresh when the timer fires, because ten seconds are enough for
      // the account to hold another role; the profile ids are compared for that reason.
      world.after(ANSWER_TIME, () => {
        const asker = world.player(account, server);
        const { found, told } = rumorsOf(asker);
        // In the meantime the rumour may have been found, told by a real helper or replaced by a
        // new set. In each case the neighbour stays silent.
        const isOpen = !told[id] && !found.includes(id) && todays(world).some((kind) => kind.id === id);
        if (isOpen && profile.id === asker.profile.id) tell(asker, id, awakeNeighbours[0].name);
      });
    }),

    help: takes([int, int, int, int], (player, profileId, id, _channel, msgId) => {
      const { world, profile } = player;
      const refuse = (why: string) => player.refuse([REFUSED, why]);
      // Helpers must have found the rumour themselves; having been told of it is not enough here,
      // though it is for sharing.
      if (!rumorsOf(player).found.includes(kindFor(player, id).id)) refuse('大俠您還未找到隱藏蠱母，無法幫助');
      if (profileId === profile.id) refuse('無法幫助自己發送的求助');
      if (!isAsking(world, profileId, id, msgId)) refuse('消息已過期');
      const asker = playerOf(world, profileId);
      // With a player behind the id, tell records the name and ends the request. Without one there
      // is no area to write to, so only the request is ended.
      if (asker) tell(asker, id, profile.name);
      else endRequests(world, profileId, id, { responder: profile.name });
      player.push(HELPED, '幫助成功');
    }),

    shareGuRumor: takes([int, int], (player, id, channel) => {
      const { name, color, hide, scene } = kindFor(player, id);
      const { found, told } = rumorsOf(player);
      const { world, profile } = player;
      const refuse = (why: string) => player.refuse([REFUSED, why]);
      if (![Channel.WORLD, Channel.CLAN, Channel.AREA].some((one) => one === channel)) refuse('頻道不存在');
      if (channel === Channel.CLAN && !profile.clanId) refuse('您尚未加入仙盟');
      if (hide && !found.includes(id) && !told[id]) refuse('您還未找到隱藏蠱母');
      const button = buttonTag('guShare', {
        link: ['guShare', id, world.clock.now()].join(),
        sender: profile.id,
        label: '前往',
        skin: skinUrl('buttonSmall'),
        grid: skinGrid('buttonSmall')!,
      });
      const tint = needRow('color', color).brightHexColor;
      const place = needRow('pveScene', scene).name;
      const text = `聽說<#g>${place}<#n>有一隻<${tint}>${plain(name)}<#n>，快去看看！<br>${button}`;
      say(player, channel, text, { type: ChatType.REQUEST });
      player.push(HELPED, '分享成功');
    }),
  },

  areas(player) {
    // The found list is not sent by itself; it reaches the client as the flag on each record.
    const { finished, told, lastHelpTime } = rumorsOf(player);
    const own = { guRumorFinisheds: finished, guRumorUnlockMap: told, guRumorLastSeekHelpTime: lastHelpTime };
    return { guData: { rumors: recordsFor(player), ...own } };
  },

  daily: renew,

  switches: {
    鄰居求助隱藏傳聞({ world, server }) {
      const { id } = todays(world).find(({ hide }) => hide)!;
      askForHelp(world, awakeNeighbours[1], id, { server });
    },
    找到隱藏傳聞(player) {
      const { id } = todays(player.world).find(({ hide }) => hide)!;
      rumorsOf(player).found.push(id);
      player.push(FOUND, id);
    },
  },

  worldSwitches: {
    換一批蠱母傳聞(world) {
      // The turn must move first, since renew pushes the set that todays works out from it.
      turnOf(world).turn++;
      for (const player of world.roles) renew(player);
    },
  },
});
