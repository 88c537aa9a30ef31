import { chance } from '@/engine/time/sources';
import { AncientCell, type AncientRecord } from '@/model/meta/circle/AncientData';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { activity, giveQuests, Wares } from '../activity/blocks';

const [STATE, DUG, CHOSEN, NEXT, BOUGHT] = [52901, 52902, 52903, 52904, 52905] as const;
const ACTIVITY = 3004;
const QUESTS = 9;
const PICKAXE = 33200011;
const COLUMNS = 6;
const CELLS = 36;
const STONES = 3;
const BOMBS = 2;
/** What lies under a cell: one of these, or a common award by its id. */
const [PRIZE, BOMB] = [0, -1];

interface Dig {
  floor: number;
  finalAwardId: number;
  nextPos: number;
  cells: { status: number; awardTemplateId: number }[];
  /** What only the server knows. */
  hidden: number[];
  /** What the next cell brings. Set by hand. */
  next: '' | 'prize' | 'bomb' | 'bombWithPrize';
}

const dig = activity(ACTIVITY);
const commons = rowsOf('ancientCommonAward');
const anyOf = <T>(list: readonly T[]): T => list[Math.floor(chance() * list.length)];

function newFloor(floor: number): Dig {
  const cells = Array.from({ length: CELLS }, () => ({ status: AncientCell.HIDDEN, awardTemplateId: 0 }));
  const hidden = cells.map(() => anyOf(commons).id);
  const places = [...cells.keys()];
  const take = () => places.splice(Math.floor(chance() * places.length), 1)[0];
  for (let i = 0; i < STONES; i++) cells[take()].status = AncientCell.STONE;
  for (let i = 0; i < BOMBS; i++) hidden[take()] = BOMB;
  hidden[take()] = PRIZE;
  return { floor, finalAwardId: 0, nextPos: 0, cells, hidden, next: '' };
}

const digOf = dig.area('ancient', () => newFloor(1));

const packs = new Wares(dig, 'ancientPacks', {
  wares: rowsOf('luckyWheelGift')
    .filter((pack) => pack.activity === ACTIVITY)
    .map(({ id, award, consume, shopId, limitNum }) => ({
      id,
      awards: award,
      limit: limitNum,
      shopItem: shopId,
      ...(consume && { costs: [consume] }),
    })),
  sold: (player, { templateId, bought }) => player.push(BOUGHT, { templateId, count: bought }),
});

const recordOf = (player: Player): AncientRecord => {
  const { floor, finalAwardId, nextPos, cells } = digOf(player);
  const gifts = Object.fromEntries(packs.records(player).map(({ templateId, bought }) => [templateId, bought]));
  return { floor, finalAwardId, nextPos, cells: cells.map((cell) => ({ ...cell })), gifts };
};

/** The undug cells around a place. */
function neighbours({ cells }: Dig, place: number): number[] {
  const [x, y] = [place % COLUMNS, Math.floor(place / COLUMNS)];
  return [...cells.keys()].filter((other) => {
    const gap = Math.max(Math.abs((other % COLUMNS) - x), Math.abs(Math.floor(other / COLUMNS) - y));
    return gap === 1 && cells[other].status === AncientCell.HIDDEN;
  });
}

/** Puts what was asked for by hand under a place, in exchange for what lay there. */
function prepare(state: Dig, place: number) {
  const { hidden, cells, next } = state;
  const swap = (what: number, to: number) => {
    const from = hidden.findIndex((one, i) => one === what && i !== to && cells[i].status === AncientCell.HIDDEN);
    if (hidden[to] !== what && from >= 0) [hidden[from], hidden[to]] = [hidden[to], what];
  };
  state.next = '';
  if (next === 'prize') swap(PRIZE, place);
  if (next.startsWith('bomb')) swap(BOMB, place);
  const [beside] = neighbours(state, place);
  if (next === 'bombWithPrize' && beside !== undefined) swap(PRIZE, beside);
}

function open(player: Player, place: number) {
  const state = digOf(player);
  const what = state.hidden[place];
  const cell = state.cells[place];
  if (what === PRIZE) {
    cell.status = AncientCell.PASSAGE;
    state.nextPos = place + 1;
    player.bag.give([needRow('ancientFinalAward', state.finalAwardId).awardItem!], true);
  } else if (what === BOMB) cell.status = AncientCell.CRATER;
  else {
    Object.assign(cell, { status: AncientCell.DUG, awardTemplateId: what });
    player.bag.give([needRow('ancientCommonAward', what).awardItem!], true);
  }
  return { pos: place + 1, ...cell };
}

giveQuests(dig, { type: QUESTS, daily: true, lapses: 3301 });

const letNext = (next: Dig['next']) => (player: Player) => {
  digOf(player).next = next;
};

export default remote({
  activities: [dig],
  paidGoods: packs.paidGoods,
  playerOwns: { [PICKAXE]: 30 },
  areas: (player) => ({ ancientData: recordOf(player) }),

  today: [['buyGift', 201]],

  methods: {
    getAncientInfo: (player) => player.push(STATE, recordOf(player)),

    lottery: takes([int], (player, pos) => {
      dig.need(player);
      const state = digOf(player);
      const place = pos - 1;
      if (state.cells[place]?.status !== AncientCell.HIDDEN) player.refuse('這裡無法挖掘');
      if (!state.finalAwardId) player.refuse('先設定本層大獎吧');
      player.bag.take([needRow('ancientFloor', state.floor).consumeItem!]);
      prepare(state, place);
      const isBomb = state.hidden[place] === BOMB;
      const cells = [open(player, place)];
      if (isBomb) cells.push(...neighbours(state, place).map((one) => open(player, one)));
      player.push(DUG, { cells, nextPos: state.nextPos });
    }),

    changeFinalAward: takes([int], (player, id) => {
      dig.need(player);
      const state = digOf(player);
      const { floor = 0 } = row('ancientFinalAward', id) ?? player.refuse('獎勵不存在');
      if (state.nextPos) player.refuse('本層大獎已獲得');
      if (floor > state.floor) player.refuse('尚未解鎖');
      state.finalAwardId = id;
      player.push(CHOSEN, id);
    }),

    enterNextFloor(player) {
      dig.need(player);
      const state = digOf(player);
      if (!state.nextPos) player.refuse('尚未找到本層大獎');
      if (!row('ancientFloor', state.floor + 1)) player.refuse('已解鎖全部層數');
      Object.assign(state, newFloor(state.floor + 1));
      player.push(NEXT, recordOf(player));
    },

    buyGift: takes([int], (player, id) => packs.buy(player, id)),
  },

  switches: {
    下一鎬挖到大獎: letNext('prize'),
    下一鎬挖到炸彈: letNext('bomb'),
    下一鎬炸出大獎: letNext('bombWithPrize'),
    古跡到最後一層(player) {
      Object.assign(digOf(player), newFloor(rowsOf('ancientFloor').length));
      player.push(NEXT, recordOf(player));
    },
  },
});
