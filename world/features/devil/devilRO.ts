import { chance } from '@/engine/time/sources';
import { area } from '../../game/area';
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { gear, pushWearer } from '../gear/gear';
import { oneOf } from '../item/things';
import { progress } from '../quests/quests';
import { mixStones, ORANGE, stones } from './stones';
import { countWornStones, hasWornEnough, openTier, tierOf } from './wornStones';

const FORGED = 1420;
const MIRAGES = 2851;
const EXPLORED = 2852;
const AWARD_TAKEN = 2853;
const LED_UP = 2854;
const ENTERED: Record<number, 2855 | 2856> = { 2: 2855, 3: 2856 };

const DAILY_AWARD = 2118;
/** The feature with which it grows, once enough stones are worn. */
const DEEP_MIRAGE = 1004010405;
const [STONE_AURA, LAMP_FLOOR] = [10100071, 4];
/** How often a cell leads up. */
const LUCK = 0.6;
/** After so many finds without an orange stone the next is one. */
const PATIENCE = 15;

/** A cell that the player has opened on his way up. */
interface Step {
  position: number;
  templateId: number;
}

const miragesOf = area('devilMirages', () => ({
  /** What lies open on the floors below the player, by the type of the mirage. */
  steps: { 1: [], 2: [], 3: [] } as Record<number, Step[]>,
  entered: [] as number[],
  poorFinds: 0,
}));

const floorOf = (type: number, floor: number) =>
  rowsOf('devilMirageFloor').find((one) => one.type === type && one.floor === floor);

/** Where the player stands. */
const standing = (player: Player, type: number) => floorOf(type, miragesOf(player).steps[type].length + 1)!;

function recordsOf(player: Player) {
  const { steps, entered } = miragesOf(player);
  const mirages = Object.entries(steps).map(([key, opened]) => {
    const type = Number(key);
    const cells = opened.map((step, i) => ({ floor: floorOf(type, i + 1)!.id, stair: 1, ...step }));
    return { type, floor: standing(player, type).id, cells };
  });
  return { mirages, entered: [...entered] };
}

function needOpen(player: Player, type: number) {
  if (!(type in miragesOf(player).steps)) player.refuse('沒有這座幻境');
  const isOpen = Array.from({ length: type - 1 }, (_, tier) => hasWornEnough(player, tier)).every(Boolean);
  if (!isOpen) player.refuse('該幻境尚未開啟');
}

/** The higher, the better; the deeper mirages hold what the forge takes. Sometimes there is nothing. */
function findIn(type: number, floor: number): Goods | null {
  const luck = chance();
  if (luck < 0.12) return null;
  if (luck < 0.5) return { id: STONE_AURA, num: 50 * type * floor };
  if (type > 1 && luck < 0.8) {
    const stone = oneOf(mixStones.filter(({ color }) => color === ORANGE + type - 2));
    return { id: stone.id, num: Math.ceil(floor / 2) };
  }
  const color = Math.min(ORANGE, 2 + Math.floor((floor + type) / 3 + chance()));
  return { id: oneOf(stones.filter((stone) => stone.color === color && !stone.mixLevel)).id, num: 1 };
}

function draw(player: Player, type: number, floor: number) {
  const state = miragesOf(player);
  const isCertain = state.poorFinds >= PATIENCE;
  const certain = stones.filter(({ color, mixLevel }) => color === ORANGE && !mixLevel);
  const found = isCertain ? { id: oneOf(certain).id, num: 1 } : findIn(type, floor);
  const isGood = certain.some(({ id }) => id === found?.id);
  state.poorFinds = isGood ? 0 : state.poorFinds + 1;
  return { awardItem: found ?? undefined, bottomCount: isCertain ? 1 : 0 };
}

function enter(player: Player, type: number) {
  needOpen(player, type);
  const { entered } = miragesOf(player);
  if (!entered.includes(type)) entered.push(type);
  player.push(ENTERED[type], null);
}

/** The mirages of the devil stones, and their forge. */
export default remote({
  today: [['receiveMirageAward']],

  methods: {
    exploreMirage: takes([int, int, count], (player, type, floorId, position) => {
      needOpen(player, type);
      const { id, floor, cellNum, consume } = standing(player, type);
      if (id !== floorId || position > cellNum!) player.refuse('只能探索當前層');
      player.bag.take([consume!]);
      const { steps } = miragesOf(player);
      const { awardItem, bottomCount } = draw(player, type, floor!);
      const stair = floorOf(type, floor! + 1) && chance() < LUCK ? 1 : 0;
      steps[type] = stair ? [...steps[type], { position, templateId: awardItem?.id ?? 0 }] : [];
      if (awardItem) player.bag.give([awardItem], true);
      player.push(EXPLORED, { type, oldFloorId: floorId, position, stair, awardItem, bottomCount });
      progress(player, 'devilMirage');
    }),

    activeMirage: takes([int], (player, type) => {
      needOpen(player, type);
      if (standing(player, type).floor! >= LAMP_FLOOR) player.refuse('已在4層或更高');
      player.bag.take([needRow('devilMirageType', type).fastConsume!]);
      // The floors on the way get narrower.
      const stairPosition = 1 + Math.floor(chance() * floorOf(type, LAMP_FLOOR - 1)!.cellNum!);
      const way = Array.from({ length: LAMP_FLOOR - 1 }, () => ({ position: stairPosition, templateId: 0 }));
      miragesOf(player).steps[type] = way;
      player.push(LED_UP, { type, floor: standing(player, type).id, stairPosition });
    }),

    receiveMirageAward(player) {
      const counter = player.counter(DAILY_AWARD);
      const { devilMirageBuyCount = 0 } = needRow('vip', player.profile.vip);
      const entry = row('devilMirageDailyAward', counter.bought);
      if (!entry || counter.bought > devilMirageBuyCount) return player.refuse('今日次數已用完');
      const isHigh = player.hasFeature(DEEP_MIRAGE) && hasWornEnough(player, 0);
      const price = isHigh ? entry.highConsume : entry.consumeItem;
      if (price) player.bag.take([price]);
      player.bag.give((isHigh ? entry.highAward : entry.awardItems)!, true);
      counter.countBuy();
      player.push(AWARD_TAKEN, null);
    },

    firstEnterDevilMirageHigh: (player) => enter(player, 2),
    firstEnterDevilMirageXian: (player) => enter(player, 3),

    forgeDevilStone: takes([int], (player, id) => {
      const item = gear(player, id, 'devilStone');
      const { forgeId, consumes, extraConsumes } =
        row('devilStoneForge', item.templateId) ?? player.refuse('這顆魄晶無法合成');
      if (!hasWornEnough(player, tierOf(item))) player.refuse('該階魄晶的合成尚未開啟');
      player.bag.take([...consumes!, ...extraConsumes!]);
      item.templateId = forgeId!;
      pushWearer(player, item);
      countWornStones(player);
      const { devilHighEquipMaxNum } = player.profile;
      player.push(FORGED, { resultId: forgeId!, newItem: item, devilHighEquipMaxNum });
    }),
  },

  enter: (player) => player.push(MIRAGES, recordsOf(player)),

  linedUp: (player) => countWornStones(player),

  playerOwns: { 34000002: 600 },

  switches: {
    開啟深層幻境: (player) => openTier(player, 0),
    開啟仙淵幻境: (player) => openTier(player, 1),
    登上幻境頂層(player) {
      const { steps } = miragesOf(player);
      const top = Math.max(...rowsOf('devilMirageFloor').map(({ floor }) => floor!));
      for (const type of Object.keys(steps)) {
        steps[Number(type)] = Array.from({ length: top - 1 }, () => ({ position: 1, templateId: STONE_AURA }));
      }
      player.push(MIRAGES, recordsOf(player));
    },
  },
});
