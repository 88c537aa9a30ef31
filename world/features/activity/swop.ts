import { Channel } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import { DAILY_POINTS } from '@/conf/goods';
import { chance } from '@/engine/time/sources';
import type { ActivityRecord } from '@/model/meta/activity/ProfileActivityData';
import { HELP_PAUSE, type SwopHelpRecord, type SwopRules } from '@/model/meta/activity/swopRules';
import type { ChatRecord } from '@/model/meta/social/ChatMsg';
import { int, optional } from '../../game/args';
import { awakeNeighbours, type Person, personOfPlayer, playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { type Remote, takes } from '../../game/remote';
import type { Errand } from '../../game/today';
import type { World } from '../../game/World';
import { needRow, rowsOf } from '../../sheets';
import { type Audience, audienceOf, plain, post, rewrite, write } from '../social/chat';
import { type RequestEnd, requestButton } from '../social/requestButton';
import { activity } from './blocks';
import { drawBox } from './boxRO';
import { payWithJade } from './payWithJade';

/** How many neighbours ask each day. */
const ASKING = 3;

/** A request of the market. Those of neighbours don't stand in the chat. */
interface Request {
  id: number;
  from: Pick<Person, 'profileId' | 'name'>;
  useId: number;
  needId: number;
  time: number;
  message?: ChatRecord;
}

interface State {
  wishes: number;
  clearTime: number;
  boxTime: number;
  askTime: number;
  taken: Record<number, number>;
}

interface SwopEvent {
  /** Under which the players' states and the market are saved, whatever the requests are called. */
  saved: { own: string; market: string };
  /** What the player holds of each blessing. */
  mine: number[];
  /** The switches by which a neighbour asks, and answers the player. */
  asks: string;
  answers: string;
  /** The names that the client knows. */
  helpId: 'mergeSwopHelpId' | 'openSwopHelpId';
  record(state: State, helps: SwopHelpRecord[]): ActivityRecord;
}

/** Players pray for blessings, swap them, and give one of each for the box of the day. */
export function swopEvent(rules: SwopRules, { saved, mine, asks, answers, helpId, record }: SwopEvent): Remote {
  const { codes, methods } = rules;
  const season = activity(rules.activityId);
  const blessings = String(needRow('constant', rules.blessings).value).split('#').map(Number);
  const nameOf = (id: number) => needRow('item', id).name!;

  const stateOf = season.area(saved.own, (): State => ({ wishes: 0, clearTime: 0, boxTime: 0, askTime: 0, taken: {} }));
  const marketOf = season.shared(saved.market, () => ({ open: [] as Request[], next: 1, day: 0 }));

  const helps = (world: World) =>
    marketOf(world).open.map(
      ({ id, from, useId, needId }): SwopHelpRecord => ({
        profileId: from.profileId,
        profileName: from.name,
        useId,
        needId,
        [helpId]: id,
      }),
    );

  function messageOf({ id, from, useId, needId, message }: Request, end?: RequestEnd): ChatRecord {
    const { id: messageId, sendTime } = message!;
    const helper = end && 'responder' in end ? end.responder : null;
    const link = [rules.link, from.profileId, id, needId, messageId, sendTime!];
    const button = requestButton(from.profileId, helper === null ? '等待交換' : '已經交換', link, end);
    const thanks = helper === null ? '' : `<br>多謝<#g>${plain(helper)}<#n>相助！`;
    const content = `五靈賜福：想用<#o>【${nameOf(useId)}】<#n>交換<#o>【${nameOf(needId)}】<#n>${thanks}<br>${button}`;
    return { ...message!, content };
  }

  function open(world: World, request: Omit<Request, 'id' | 'time'>, audience?: Audience): void {
    const market = marketOf(world);
    const opened = { ...request, id: market.next++, time: world.clock.now() };
    market.open.push(opened);
    if (opened.message) post(world, messageOf(opened), audience);
  }

  function close(world: World, closed: Request[], end: RequestEnd): void {
    const market = marketOf(world);
    market.open = market.open.filter((one) => !closed.includes(one));
    for (const one of closed) if (one.message) rewrite(world, messageOf(one, end));
  }

  /** All requests end at midnight. Then some neighbours ask anew. */
  function keepMarket(world: World): void {
    const today = world.clock.dayStart();
    if (marketOf(world).day === today) return;
    close(world, [...marketOf(world).open], { overdue: 1 });
    marketOf(world).day = today;
    for (const [i, from] of awakeNeighbours.slice(0, ASKING).entries()) {
      const [useId, needId] = [i + 3, i + 1].map((place) => blessings[place % blessings.length]);
      open(world, { from, useId, needId });
    }
  }

  /** Both give one and get one, also when the one who has asked is away. */
  function swap(request: Request, helper: Pick<Person, 'profileId' | 'name'>, world: World): void {
    const { from, useId, needId } = request;
    const sides = [
      { player: playerOf(world, from.profileId), gives: useId, gets: needId, partner: null },
      { player: playerOf(world, helper.profileId), gives: needId, gets: useId, partner: from.name },
    ];
    close(world, [request], { responder: helper.name });
    for (const { player, gives, gets, partner } of sides) {
      player?.bag.take([{ id: gives, num: 1 }]);
      player?.bag.give([{ id: gets, num: 1 }], true);
      player?.push(codes.helps, helps(world));
      player?.push(codes.swapped, partner);
    }
  }

  const canSpare = (player: Player | null, blessing: number) => !player || player.bag.count(blessing) > 1;

  season.on({
    login(player) {
      const { clock } = player.world;
      const state = stateOf(player);
      if (state.clearTime && !clock.isToday(state.clearTime)) {
        player.bag.drop(blessings);
        state.wishes = 0;
      }
      state.clearTime = clock.now();
      keepMarket(player.world);
    },
    stop: (world) => close(world, [...marketOf(world).open], { overdue: 1 }),
    leave(player) {
      player.bag.drop(blessings);
      Object.assign(stateOf(player), { wishes: 0, boxTime: 0, askTime: 0, taken: {} });
    },
  });

  return {
    activities: [season],
    playerOwns: { [rules.aura]: 30, ...Object.fromEntries(blessings.map((id, i) => [id, mine[i]])) },

    arrive(player) {
      Object.assign(player.profile.activityData, record(stateOf(player), helps(player.world)));
    },

    today: [...rowsOf(rules.sheets.wish).map((): Errand => [methods.wish]), [methods.openBox]],

    methods: {
      [methods.wish]: (player: Player) => {
        season.need(player);
        const state = stateOf(player);
        const wish = rowsOf(rules.sheets.wish).find(({ num }) => num === state.wishes + 1);
        if (!wish) return player.refuse('今日祈福次數已經用盡');
        if (player.bag.count(DAILY_POINTS) < (wish.need ?? 0)) player.refuse('每日活躍不足');
        state.wishes++;
        player.bag.give([{ id: blessings[Math.floor(chance() * blessings.length)], num: 1 }], true);
        player.push(codes.wished, state.wishes);
      },

      [methods.openBox]: (player: Player) => {
        const { clock } = player.world;
        season.need(player);
        const state = stateOf(player);
        if (clock.isToday(state.boxTime)) player.refuse('今日寶箱已經開啟');
        player.bag.take(blessings.map((id) => ({ id, num: 1 })));
        state.boxTime = clock.now();
        player.push(codes.boxOpened, state.boxTime);
        drawBox(player, rules.box);
      },

      [methods.receive]: takes([int], (player, id) => {
        season.need(player);
        const { taken } = stateOf(player);
        const award = rowsOf(rules.sheets.award).find((one) => one.id === id) ?? player.refuse('兌換不存在');
        if ((taken[id] ?? 0) >= award.count!) player.refuse('兌換次數已用完');
        payWithJade(player, [award.consumeItem!]);
        taken[id] = (taken[id] ?? 0) + 1;
        player.bag.give(award.awards!, true);
        player.push(codes.received, { templateId: id, count: taken[id] });
      }),

      [methods.getHelps]: (player: Player) => {
        season.need(player);
        player.push(codes.helps, helps(player.world));
      },

      [methods.askHelp]: takes([int, int, int], (player, useId, needId, channel) => {
        const { world, profile } = player;
        season.need(player);
        const state = stateOf(player);
        if (useId === needId || ![useId, needId].every((id) => blessings.includes(id))) player.refuse('賜福不存在');
        if (!canSpare(player, useId)) player.refuse(`您沒有多餘的${nameOf(useId)}`);
        if (channel !== Channel.WORLD && channel !== Channel.CLAN) player.refuse('頻道不存在');
        if (channel === Channel.CLAN && !(profile.clanId > 0)) player.refuse('您尚未加入公會！');
        if (world.clock.now() - state.askTime <= HELP_PAUSE) player.refuse('求助過於頻繁，請稍後再試');
        state.askTime = world.clock.now();
        const from = personOfPlayer(player);
        const message = write(world, from, channel, '', { type: ChatType.REQUEST });
        open(
          world,
          { from: { profileId: from.profileId, name: from.name }, useId, needId, message },
          audienceOf(player, channel),
        );
        player.push(codes.helps, helps(world));
        player.push(codes.helpTime, state.askTime);
      }),

      /** From the market, or from the chat with the channel and the message. */
      [methods.giveHelp]: takes([int, int, optional(int, 0), optional(int, 0)], (player, profileId, id) => {
        const { world } = player;
        season.need(player);
        if (profileId === player.profile.id) player.refuse('無法幫助自己發送的求助');
        const request = marketOf(world).open.find((one) => one.id === id && one.from.profileId === profileId);
        if (!request) return player.refuse([codes.helpOver, null]);
        if (!canSpare(player, request.needId)) player.refuse('沒有多餘的賜福');
        if (!canSpare(playerOf(world, profileId), request.useId)) player.refuse([codes.cannotHelp, null]);
        swap(request, personOfPlayer(player), world);
      }),
    },

    switches: {
      [answers]: (player) => {
        const { open: all } = marketOf(player.world);
        const own = all.find(({ from }) => from.profileId === player.profile.id) ?? player.refuse('沒有求助');
        if (!canSpare(player, own.useId)) player.refuse('沒有多餘的賜福');
        swap(own, awakeNeighbours[0], player.world);
      },
      [asks]: (player) => {
        const [from] = awakeNeighbours;
        const message = write(player.world, from, Channel.WORLD, '', { type: ChatType.REQUEST });
        const [needId, useId] = [1, 4].map((i) => blessings[i]);
        open(player.world, { from, useId, needId, message });
      },
    },
  };
}
