import { Channel } from '@/conf/ChannelConstants';
import { ChatType } from '@/conf/ChatConstants';
import type { MineFind, MineRecord } from '@/model/meta/activity/OpenWeaponMine';
import { count, int } from '../../game/args';
import { counterValue } from '../../game/Bag';
import { neighbours, personOf, personOfPlayer, playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each, played } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { Ladder, ShopWares } from '../activity/blocks';
import { sendLetter } from '../mail/letters';
import { scenesOf } from '../pve/scenes';
import { deliver, note, writeTo } from '../quests/talks';
import { post, say, write } from '../social/chat';
import { BIG, hunt, layMines, ORDINARY, todaysMines } from './mines';
import { passRecordOf } from './openWeaponRO.pass';

const EXCHANGED = 44001;
const EXCHANGE_BEGUN = 44002;
const MINES = 44020;
const DUG = 44021;
const LOGINS_BEGUN = 44031;
const LOGIN_TAKEN = 44032;
const PACKS_CHANGED = 44044;
const PACK_BOUGHT = 44045;

const ORE = 210300001;
const DIGS = 2152;
const PICK = 10300024;
const PACKS = 151;
/** One who has played for long is one purchase short of the third floor. */
const PRACTISED = 570;

const exchangeOf = hunt.area('openExchange', (player) => ({
  consume: hunt.isPractised(player) ? PRACTISED : 0,
  /** How often each ware was taken. */
  taken: {} as Record<number, number>,
}));

/** One who has played for long has been out today. */
const findsOf = hunt.area('openFinds', (player) => {
  const { world } = player;
  const mine = hunt.isPractised(player) && todaysMines(world).find(({ type }) => type === ORDINARY);
  return { finds: (mine ? [{ mineId: mine.id, pickTime: world.clock.now() }] : []) as MineFind[] };
});

const logins = new Ladder(hunt, 'openLogins', {
  rungs: rowsOf('openWeaponDailyLogin').map(({ id, loginDay = 0, awards = [] }) => ({ id, need: loginDay, awards })),
  measure: ({ world }) => hunt.day(world),
});

const packs = new ShopWares(
  hunt,
  rowsOf('shopItem').filter(({ subType }) => subType === PACKS),
  (player, { templateId }) => player.push(PACK_BOUGHT, templateId),
);

const highestFloor = (player: Player) =>
  rowsOf('openWeaponExchangeFloor').filter(({ consume }) => (consume?.num ?? 0) <= exchangeOf(player).consume).length;

const exchangeRecordOf = (player: Player) =>
  hunt.isOn(player.world)
    ? {
        openWeaponExchangeUnlock: highestFloor(player),
        openWeaponExchangeConsume: exchangeOf(player).consume,
        openWeaponExchangeReceiveds: exchangeOf(player).taken,
      }
    : { openWeaponExchangeUnlock: 1, openWeaponExchangeConsume: 0, openWeaponExchangeReceiveds: {} };

const mineFor = (player: Player, id: number): MineRecord =>
  todaysMines(player.world).find((mine) => mine.id === id) ?? player.refuse('礦石資訊已過期！');

const tellMines = (player: Player) => player.push(MINES, todaysMines(player.world));

/** Where a mine lies, with a way to it. */
function newsOf({ id, point, type }: MineRecord): string {
  const place = needRow('pveScene', needRow('openMinePoint', point).scene!).name;
  const { name } = needRow('openMineType', type);
  return `我在<#g>${place}<#n>發現了<#o>${name}<#n>！<rt:path,openMinePath,${id}>前往開採</rt>`;
}

/** Only what the player has found himself, and only a big one. */
function ownNews(player: Player, mineId: number): string {
  const mine = mineFor(player, mineId);
  const isFound = findsOf(player).finds.some((find) => find.mineId === mineId);
  return mine.type === BIG && isFound ? newsOf(mine) : player.refuse('只能分享自己發現的天外玄鐵');
}

/** Another run begins, or this one is over. */
function tellRun(player: Player) {
  player.push(EXCHANGE_BEGUN, exchangeRecordOf(player));
  player.push(LOGINS_BEGUN, hunt.isOn(player.world) ? [...logins.of(player).taken] : []);
  tellMines(player);
}

hunt.on({
  join: tellRun,
  login(player) {
    tellMines(player);
    player.push(PACKS_CHANGED);
  },
  leave(player) {
    const left = player.bag.count(ORE);
    if (left) {
      const attachment = (needRow('item', ORE).awards ?? []).map(({ id, num }) => ({ id, num: num * left }));
      player.bag.take([{ id: ORE, num: left }]);
      sendLetter(player, { title: '神兵開鋒', content: '活動已經結束，未消耗的玄鐵已轉化，隨信送上。', attachment });
    }
    tellRun(player);
  },
});

/** The hunt for the divine weapon. */
export default remote({
  activities: [hunt],
  paidGoods: packs.paidGoods,
  playerOwns: { [ORE]: 1200 },
  valueItems: { [PICK]: counterValue(DIGS) },

  arrive: (player) => void Object.assign(player.profile.activityData, exchangeRecordOf(player)),
  areas: (player) => ({
    openWeaponData: {
      ...passRecordOf(player),
      dailyLoginReceived: [...logins.of(player).taken],
      mines: todaysMines(player.world),
      finds: findsOf(player).finds,
    },
  }),

  today: [
    ...each(
      'buyOpenWeaponGift',
      rowsOf('shopItem').flatMap(({ id, subType, payId, limitBuy }) =>
        subType === PACKS && !payId ? Array<typeof id>(limitBuy!).fill(id) : [],
      ),
    ),
    ...each('receiveOpenWeaponDailyLogin', [1, 2, 3]),
    played(DIGS),
  ],

  methods: {
    exchange: takes([int, count], (player, id, num) => {
      hunt.need(player);
      const state = exchangeOf(player);
      const { floor = 0, awardItem, consume, limit = 0 } = row('openWeaponExchange', id) ?? player.refuse('商品不存在');
      const taken = (state.taken[id] ?? 0) + num;
      if (floor > highestFloor(player)) player.refuse('該層尚未解鎖');
      if (limit && taken > limit) player.refuse('購買次數不足');
      const awardList = [{ id: awardItem!.id, num: awardItem!.num * num }];
      player.bag.take([{ id: consume!.id, num: consume!.num * num }]);
      player.bag.give(awardList, true);
      state.taken[id] = taken;
      state.consume += consume!.num * num;
      player.push(EXCHANGED, { ...exchangeRecordOf(player), awardList });
    }),

    pickMine: takes([int], (player, id) => {
      hunt.need(player);
      const { point, type } = mineFor(player, id);
      const { finds } = findsOf(player);
      if (finds.some(({ mineId }) => mineId === id)) player.refuse('不可重複開採，換個地方看看吧');
      if (needRow('openMinePoint', point).scene !== scenesOf(player).scene) player.refuse('此處沒有這座礦');
      player.counter(DIGS).spend();
      const find = { mineId: id, pickTime: player.world.clock.now() };
      finds.push(find);
      player.bag.give(needRow('openMineType', type).awardItems!, true);
      player.push(DUG, find);
    }),

    shareMine: takes([int, int], (player, id, channel) => {
      if (channel !== Channel.WORLD && channel !== Channel.CLAN) player.refuse('頻道不存在');
      if (channel === Channel.CLAN && !player.profile.clanId) player.refuse('您尚未加入仙盟');
      say(player, channel, ownNews(player, id), { type: ChatType.SHOW });
    }),

    shareMineToFriend: takes([int, int], (player, friendId, id) => {
      const friend = personOf(player.world, friendId) ?? player.refuse('玩家不存在');
      const message = writeTo(player, personOfPlayer(player), friend, ownNews(player, id));
      const line = { ...message, type: ChatType.SHOW };
      note(player, friendId, line);
      const partner = playerOf(player.world, friendId);
      if (partner) deliver(partner, line);
    }),

    receiveOpenWeaponDailyLogin: takes([int], (player, id) => {
      logins.claim(player, id);
      player.push(LOGIN_TAKEN, id);
    }),

    buyOpenWeaponGift: takes([int], (player, id) => packs.buy(player, id)),
  },

  worldSwitches: {
    玄鐵礦重新降臨(world) {
      layMines(world);
      for (const player of world.online) tellMines(player);
    },
    鄰居分享天外玄鐵(world) {
      const mine = todaysMines(world).find(({ type }) => type === BIG);
      if (mine) post(world, write(world, neighbours[0], Channel.WORLD, newsOf(mine), { type: ChatType.SHOW }));
    },
  },
});
