import { chance } from '@/engine/time/sources';
import type { RingRecord } from '@/model/meta/activity/RechargeLotteryData';
import { type RingKind, rechargeLotteries } from '@/model/meta/activity/rechargeLotteries';
import type { RingCodes } from '@/model/service/activity/draw/RingService';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { needRow, rowsOf } from '../../sheets';
import { activity } from './blocks';

const SIZE = 10;
/** The grand prizes lie opposite each other. */
const GRAND = [0, 5];

interface Ring {
  board: { templateId: number; prized: boolean }[];
  /** How many boards came before. */
  round: number;
  money: number;
  used: number;
  /** The next draw is a grand prize. Set by hand. */
  isLucky: boolean;
}

/** The rules of one ring. Another one needs a row of `rechargeLotteries`, its sheets' rows and a remote object. */
export function rechargeLottery(kind: RingKind, { state: STATE, draw: DRAWN, money: MONEY }: RingCodes) {
  const timed = activity(kind.activityId);
  const rows = rowsOf('rechargeLottery').filter((row) => row.activity === kind.activityId);
  const tiers = rowsOf('rechargeLotteryCount').filter((row) => row.activity === kind.activityId);

  function newBoard(round: number) {
    const from = (round * SIZE) % rows.length;
    const board = rows.slice(from, from + SIZE);
    const [grand, others] = [board.filter(({ hornId }) => hornId), board.filter(({ hornId }) => !hornId)];
    return Array.from({ length: SIZE }, (_, i) => ({
      templateId: (GRAND.includes(i) ? grand : others).shift()!.id,
      prized: false,
    }));
  }

  /** One who has played for long has paid for some draws, and used one. */
  const ringOf = timed.area(`ring${kind.activityId}`, (player): Ring => {
    const practised = timed.isPractised(player);
    const board = newBoard(0);
    board[2].prized = practised;
    return { board, round: 0, money: practised ? tiers[2].rechargeMoney! : 0, used: Number(practised), isLucky: false };
  });

  function drawsOf(player: Player): number {
    const { money, used } = ringOf(player);
    const granted = tiers.filter(({ rechargeMoney = 0 }) => money >= rechargeMoney);
    return granted.reduce((sum, { count = 0 }) => sum + count, 0) - used;
  }

  const recordOf = (player: Player): RingRecord => {
    const { board, money } = ringOf(player);
    return { awards: board.map((cell) => ({ ...cell })), lotteryCount: drawsOf(player), rechargeMoney: money };
  };

  timed.on({
    paid(player, money) {
      ringOf(player).money += money;
      player.push(MONEY, { rechargeMoney: ringOf(player).money, lotteryCount: drawsOf(player) });
    },
  });

  return {
    timed,
    recordOf,
    drawAll: (player: Player) => void (ringOf(player).used += drawsOf(player)),
    methods: {
      getRechargeLotteryInfo: (player: Player) => player.push(STATE, recordOf(player)),
      lottery(player: Player) {
        timed.need(player);
        if (drawsOf(player) <= 0) player.refuse('抽獎次數不足');
        const ring = ringOf(player);
        const left = ring.board.filter((cell, i) => !cell.prized && (!ring.isLucky || GRAND.includes(i)));
        const cell = left[Math.floor(chance() * left.length)];
        const index = ring.board.indexOf(cell);
        const award = needRow('rechargeLottery', cell.templateId).award!;
        cell.prized = true;
        ring.isLucky = false;
        ring.used++;
        player.bag.give([award], true);
        if (GRAND.every((place) => ring.board[place].prized)) ring.board = newBoard(++ring.round);
        player.push(DRAWN, { index, resultAwards: [award], record: recordOf(player) });
      },
    },
    switches: {
      下次抽中大獎(player: Player) {
        ringOf(player).isLucky = true;
      },
    },
  };
}

const ring = rechargeLottery(rechargeLotteries.rechargeLottery, { state: 53101, draw: 53102, money: 53103 });

export default remote({
  activities: [ring.timed],
  today: [ring.drawAll],

  methods: ring.methods,
  switches: ring.switches,
  areas: (player) => ({ rechargeLotteryData: ring.recordOf(player) }),
});
