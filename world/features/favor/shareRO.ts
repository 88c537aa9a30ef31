import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { played } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { givePack } from '../shop/packs';

const SHARED = 42001;
const DAILY_BOX = 42002;
const JOINED = 42004;
const WELFARE = 42009;
const CARD_TAKEN = 42011;
const AWARD_TAKEN = 42012;
const NODE_TAKEN = 42013;
const GROUP_SHARED = 42014;
const WEEKLY_BOX = 42015;
const RESET = 42016;
const CODE_ACTIVE = 42017;

const FIRST_SHARE_GIFT = 301001;
const cardAwards = [{ id: 10100001, num: 100 }];

/** One for each month card that a player who joined has bought. */
const cardsOf = ({ profile }: Player): { id: number; received: boolean }[] =>
  (profile.simpleData.shareMonthCardList ??= []);

/** Opens a box: its first uses of a period give more. */
function openBox(
  player: Player,
  type: number,
  counterId: number,
  constant: number,
  code: typeof DAILY_BOX | typeof WEEKLY_BOX,
) {
  const counter = player.counter(counterId);
  counter.spend();
  const box = rowsOf('shareBox').findLast((one) => one.type === type && one.level! <= player.profile.level)!;
  const most = needRow('cd', counterId).max ?? 0;
  const isMain = counter.left >= most - Number(needRow('constant', constant).value);
  player.bag.give((isMain ? box.awardItems : box.otherAwards) ?? [], true);
  player.profile.simpleData.shareBoxOpenCount = most - counter.left;
  player.push(code, most - counter.left);
}

declare module '../../game/profile' {
  interface Profile {
    /** He has shared the game before. */
    shared: boolean;
  }
}

export default remote({
  today: [played(2144, 2145)],

  methods: {
    /** The first share has a gift of its own. */
    share(player) {
      const { profile } = player;
      player.push(SHARED);
      if (profile.shared) openBox(player, 1, 2144, 6601, DAILY_BOX);
      else givePack(player, FIRST_SHARE_GIFT);
      profile.shared = true;
    },

    shareGroup(player) {
      player.push(GROUP_SHARED);
      openBox(player, 2, 2145, 6603, WEEKLY_BOX);
    },

    receiveAward: takes([int], (player, id) => {
      const { simpleData } = player.profile;
      const { need = 0, type, playerNum = 0, awards = [] } = row('shareAward', id) ?? player.refuse('獎勵不存在');
      const times: Record<number, number> = (simpleData.shareAwardTotalReceivedMap ??= {});
      const friends: { fc: number; level: number; rechargeNum: number }[] = simpleData.shareInfoList ?? [];
      const values = { 2: 'fc', 3: 'level', 4: 'rechargeNum' } as const;
      const value = values[type as keyof typeof values];
      const reached = value ? friends.filter((one) => one[value] >= need).length : Number(friends.length >= need);
      if ((times[id] ?? 0) >= Math.min(playerNum, reached)) player.refuse('尚未達到領取條件');
      times[id] = (times[id] ?? 0) + 1;
      player.bag.give(awards, true);
      player.push(AWARD_TAKEN, id);
    }),

    receiveMonthCard: takes([int], (player, id) => {
      const card = cardsOf(player).find((one) => one.id === id) ?? player.refuse('獎勵不存在');
      if (card.received) player.refuse('獎勵已領取');
      card.received = true;
      player.bag.give(cardAwards);
      player.push(CARD_TAKEN, id);
    }),

    receiveNodeAward: takes([int], (player, id) => {
      const { simpleData } = player.profile;
      const { awardItem, target } = row('shareNode', id) ?? player.refuse('獎勵不存在');
      if (!simpleData.finishDrama?.includes(target)) player.refuse('尚未達到領取條件');
      const received: number[] = simpleData.shareNodeReceiveds ?? [];
      if (received.includes(id)) player.refuse('獎勵已領取');
      simpleData.shareNodeReceiveds = [...received, id];
      if (awardItem) player.bag.give([awardItem], true);
      player.push(NODE_TAKEN, id);
    }),
  },

  profile: ({ practised }) => ({ shared: practised }),

  switches: {
    好友加入: (player) => {
      const { simpleData } = player.profile;
      const friends: object[] = (simpleData.shareInfoList ??= []);
      const friend = { targetId: 90001 + friends.length, name: '新俠客', level: 35, fc: 60_000, rechargeNum: 100 };
      friends.push(friend);
      player.push(JOINED, friend);
    },
    好友購買月卡: (player) => {
      const cards = cardsOf(player);
      cards.push({ id: cards.length + 1, received: false });
      player.push(WELFARE, { shareMonthCardList: cards });
    },
    啟用分享碼: (player) => {
      player.profile.simpleData.shareCodeActived = true;
      player.push(CODE_ACTIVE);
    },
    重置分享: (player) => {
      const blank = { shareBoxOpenCount: 0, shareInfoList: [], shareAwardTotalReceivedMap: {}, shareMonthCardList: [] };
      Object.assign(player.profile.simpleData, blank);
      player.push(RESET);
    },
  },
});
