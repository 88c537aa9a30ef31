import { chance } from '@/engine/time/sources';
import type { WheelRecord } from '@/model/meta/activity/LuckyWheelData';
import { luckyWheels, type WheelKind } from '@/model/meta/activity/luckyWheels';
import type { WheelCodes } from '@/model/service/activity/draw/WheelService';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { rowsOf } from '../../sheets';
import { activity, giveQuests, Wares } from './blocks';

const FINAL = 3;
const FIVE = 5;
const NOT_CHOSEN = -1;

interface Round {
  selectIndex: number;
  turnCount: number;
  /** How often each award was drawn. */
  drawn: Record<number, number>;
  awards: Goods[];
  /** What the next turn draws: an award by its id. Set by hand. */
  next: number;
}

const newRound = (): Round => ({ selectIndex: NOT_CHOSEN, turnCount: 0, drawn: {}, awards: [], next: 0 });

/** The rules of one wheel of luck. Another one needs a row of `luckyWheels`, its sheets' rows and a remote object. */
export function luckyWheel(kind: WheelKind, { turn: TURNED, final: CHOSEN, gift: BOUGHT, state: STATE }: WheelCodes) {
  const timed = activity(kind.activityId);
  const roundOf = timed.area(`wheel${kind.activityId}`, newRound);
  const rows = rowsOf('luckyWheel').filter((row) => row.activity === kind.activityId);
  const finals = rowsOf('luckyWheelFinal').filter((row) => row.activity === kind.activityId);

  const packs = new Wares(timed, `wheelPacks${kind.activityId}`, {
    wares: rowsOf('luckyWheelGift')
      .filter((row) => row.activity === kind.activityId)
      .map(({ id, award, consume, shopId, limitNum }) => ({
        id,
        awards: award,
        limit: limitNum,
        shopItem: shopId,
        ...(consume && { costs: [consume] }),
      })),
    sold: (player, { templateId, bought }) => player.push(BOUGHT, { templateId, count: bought }),
  });

  const leftOf = (player: Player, { id, num = 0 }: (typeof rows)[number]) => num - (roundOf(player).drawn[id] ?? 0);

  const recordOf = (player: Player): WheelRecord => {
    const { selectIndex, turnCount } = roundOf(player);
    return {
      selectIndex,
      turnCount,
      nums: Object.fromEntries(rows.map((row) => [row.id, leftOf(player, row)])),
      gifts: Object.fromEntries(packs.records(player).map(({ templateId, bought }) => [templateId, bought])),
    };
  };

  /** Each draw that is left has the same chance. */
  function draw(player: Player) {
    const round = roundOf(player);
    const left = rows.flatMap((row) => Array<typeof row>(leftOf(player, row)).fill(row));
    const drawn = left.find(({ id }) => id === round.next) ?? left[Math.floor(chance() * left.length)];
    round.next = 0;
    round.drawn[drawn.id] = (round.drawn[drawn.id] ?? 0) + 1;
    round.turnCount++;
    const award = drawn.type === FINAL ? finals[round.selectIndex].award! : drawn.award!;
    round.awards.push(award);
    return { ...drawn, award };
  }

  /** Up to so many draws: the final prize ends the round, and the keys that are left stay with the player. */
  const turn = (most: number) => (player: Player) => {
    timed.need(player);
    const round = roundOf(player);
    if (round.selectIndex < 0) player.refuse('尚未設定大獎');
    if (player.bag.count(kind.key) < most) player.refuse('鑰匙不足');
    const results: ReturnType<typeof draw>[] = [];
    while (results.length < most && results.at(-1)?.type !== FINAL) results.push(draw(player));
    const end = results.at(-1)!;
    const isOver = end.type === FINAL;
    const awards = results.map(({ award }) => award);
    const allAwards = isOver ? [...round.awards] : awards;
    player.bag.take([{ id: kind.key, num: results.length }]);
    player.bag.give(awards, true);
    if (isOver) Object.assign(round, newRound());
    player.push(TURNED, {
      endTemplate: end.id,
      allAwards,
      record: recordOf(player),
      resultAwards: isOver ? [end.award, ...awards.slice(0, -1)] : awards,
    });
  };

  giveQuests(timed, { type: kind.questsType, daily: true, lapses: kind.rule });

  return {
    timed,
    recordOf,
    paidGoods: packs.paidGoods,
    methods: {
      getLuckyWheelInfo: (player: Player) => player.push(STATE, recordOf(player)),
      turnLuckyWheelOnce: turn(1),
      turnLuckyWheelFiveTimes: turn(FIVE),
      setLuckyWheelFinalAward: takes([int], (player, index) => {
        timed.need(player);
        if (!finals[index]) player.refuse('獎勵不存在');
        roundOf(player).selectIndex = index;
        player.push(CHOSEN, index);
      }),
      buyGift: takes([int], (player, id) => packs.buy(player, id)),
    },
    switches: {
      下次轉到最終大獎(player: Player) {
        roundOf(player).next = rows.find(({ type }) => type === FINAL)!.id;
      },
      /** One draw of it is left, and the next turn brings that. */
      下次用完一種獎勵(player: Player) {
        const round = roundOf(player);
        const row =
          rows.find((one) => one.type !== FINAL && leftOf(player, one) > 0) ?? player.refuse('沒有剩餘的獎勵');
        round.drawn[row.id] = row.num! - 1;
        round.next = row.id;
        player.push(STATE, recordOf(player));
      },
    },
  };
}

const wheel = luckyWheel(luckyWheels.luckyWheel, { turn: 53001, final: 53002, gift: 53003, state: 53004 });

export default remote({
  activities: [wheel.timed],
  today: [['buyGift', 1]],

  methods: wheel.methods,
  paidGoods: wheel.paidGoods,
  switches: wheel.switches,
  areas: (player) => ({ luckyWheelData: wheel.recordOf(player) }),
  playerOwns: { [luckyWheels.luckyWheel.key]: 30 },
});
