/*
 * Answers what the player does with his spirits: placing them, raising their level and star,
 * awakening them and activating their album entries. Each method first refuses what is not
 * allowed, then takes the price, changes the growth through raise and pushes the result. Stars and
 * awakening stages share pay, which also consumes spare spirits of the same kind. For a star that
 * needs awakening the order is openElfAwaken, then the nine stages, then breakThroughAwaken; other
 * stars go through upgradeElfStar.
 */
import { int, listOf } from '../../game/args';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow, row } from '../../sheets';
import { changeSpirits } from '../fight/fightFormation';
import { merge, templateOf } from '../item/things';
import { progress } from '../quests/quests';
import { BADGER, BLOSSOM, CARP, CAT, FOX, MARROW, SPARROW, TOAD } from './kinds';
import {
  ACTIVATED,
  albumOf,
  enterInAlbum,
  FREE,
  type Growth,
  growthOf,
  levelCosts,
  ownSpirits,
  PLACED,
  place,
  positionsOf,
  priceOfLevel,
  READY,
  raise,
  spiritOf,
  starCosts,
} from './spirits';

const LEVEL_UP = 1450;
const STAR_UP = 1451;
const MOVED = 1452;
const POSITIONS_OPENED = 1454;
const PHOTO_ACTIVATED = 1462;
const PHOTO_STAR = 1464;
const BROKEN_THROUGH = 44500;
const AWAKENING_OPENED = 44501;
const STAGE_LIT = 44502;

const AWAKENING = 190010301;
/**
 * Has to match the number of stages that the elfAwaken sheet gives each kind that awakens.
 */
const STAGES = 9;

/** Who has played for long: one at its last level, one at stage 8, one before its awakening, and spares, one of them raised. */
const PRACTISED: [templateId: number, pos?: number, growth?: Partial<Growth>][] = [
  [CAT, 1, { level: 30, star: 2, starConsumeCount: 1 }],
  [BADGER, 2, { level: 24, star: 2, starConsumeCount: 1 }],
  [FOX, 3, { level: 42, star: 5, starConsumeCount: 6, openAwaken: true, awakenStage: 8 }],
  [FOX, 0, { level: 10, star: 5, starConsumeCount: 6 }],
  [CARP, 0, { level: 18, star: 7, starConsumeCount: 8 }],
  [BADGER, 0, { level: 6 }],
  ...[FOX, FOX, CARP, SPARROW, SPARROW, TOAD].map((id): [number] => [id]),
];

/**
 * Undefined at the last star, which the callers use as the sign that there is no further step.
 */
const nextStarOf = (spirit: Item) => row('elfStar', spirit.templateId, growthOf(spirit).star + 1);

/** Takes what a step costs. Spares that were raised give back all that went into them. Tells how many have gone in by now. */
function pay(player: Player, spirit: Item, spareIds: number[], cost: { consume?: Goods[]; needNum?: number }): number {
  const { star, starConsumeCount } = growthOf(spirit);
  const kind = ownSpirits(player).filter(({ templateId }) => templateId === spirit.templateId);
  // The spirit of a kind with the highest star has to be the one that grows, so a lower one cannot
  // consume it or overtake it.
  if (kind.some((other) => growthOf(other).star > star)) player.refuse('已存在更高星級的同種禦靈');
  // A spare must be of the same kind, unplaced, unlocked and not the spirit itself.
  const spares = kind.filter(({ id, pos, lock }) => id !== spirit.id && !pos && !lock && spareIds.includes(id));
  // The first comparison checks the price, the second that each id sent has found its own spare.
  // The same id sent twice gives one spare for two ids and is refused, and so is the id of a
  // placed or locked spirit.
  if (spares.length !== (cost.needNum ?? 0) || spares.length !== spareIds.length) player.refuse('可消耗的禦靈不足');
  player.bag.take(cost.consume ?? []);
  player.bag.takeItems(spares.map(({ id }) => ({ id, num: 1 })));
  player.bag.give(merge(spares.flatMap((spare) => [...levelCosts(spare), ...starCosts(spare)])));
  // Adds the spares of this step alone, as what went into them has been given back. A fox at star
  // 5 has used 1 + 1 + 2 + 2 = 6.
  return starConsumeCount + spares.length;
}

/** The step to the next star, however the spirit has got there. */
function gainStar(player: Player, spirit: Item, spareIds: number[], answer: typeof STAR_UP | typeof BROKEN_THROUGH) {
  const { id: itemId, templateId } = spirit;
  const { star } = growthOf(spirit);
  // The price stands in the row of the star that the spirit has now, not in that of the one it is
  // going to.
  const starConsumeCount = pay(player, spirit, spareIds, needRow('elfStar', templateId, star));
  // The stages start again with each star: a fox that breaks through at star 5 and stage 9 has
  // star 6 and stage 0. openAwaken is not touched, so the awakening need not be opened again.
  const growth = { star: star + 1, starConsumeCount, awakenStage: 0 };
  raise(spirit, growth);
  player.push(answer, { itemId, ...growth });
  if (enterInAlbum(player, spirit)) player.push(PHOTO_STAR, templateId);
}

function awakening(player: Player, id: number): Item {
  const spirit = spiritOf(player, id);
  if (!nextStarOf(spirit)?.awaken || !growthOf(spirit).openAwaken) player.refuse('該禦靈尚未開啟覺醒');
  return spirit;
}

export default remote({
  today: [['openElfAwaken', 51]],

  methods: {
    changeElfPos: takes([int, int], (player, id, pos) => {
      const spirit = spiritOf(player, id);
      // Positions count from 1 and the list from 0. A pos of 0 finds nothing and is refused, so a
      // spirit cannot be taken off this way.
      if (!positionsOf(player)[pos - 1]) player.refuse('該陣位尚未開啟');
      const others = ownSpirits(player).filter((other) => other.pos && other !== spirit);
      const displaced = others.find((other) => other.pos === pos);
      // No two placed spirits may be of one kind. The displaced one is left out of the check, so a
      // spirit can take the place of another of its own kind.
      if (others.some((other) => other !== displaced && other.templateId === spirit.templateId)) {
        player.refuse('無法重複上陣同系禦靈');
      }
      // Has to come before the next line, while spirit.pos is still the old position. The two
      // swap, or the displaced one goes to 0 if the spirit came from the pack.
      if (displaced) place(displaced, spirit.pos);
      place(spirit, pos);
      player.push(MOVED, { item: spirit, targetItem: displaced });
      changeSpirits(player);
    }),

    upgradeElfLevel: takes([int], (player, id) => {
      const spirit = spiritOf(player, id);
      const { color = 0 } = templateOf(spirit);
      const level = growthOf(spirit).level + 1;
      // A missing row is what marks the last level: colour 3 ends at 30, so the step to 31 is
      // refused before anything is taken.
      if (!row('elfLevel', color, level)) player.refuse('已達最高等級');
      player.bag.take(priceOfLevel(needRow('elfLevel', color, level - 1)));
      raise(spirit, { level });
      progress(player, 'elfLevel');
      player.push(LEVEL_UP, { itemId: id, level, exp: 0, awards: [] });
    }),

    upgradeElfStar: takes([int, listOf(int)], (player, id, spareIds) => {
      const spirit = spiritOf(player, id);
      const next = nextStarOf(spirit) ?? player.refuse('已達最高星級');
      if (next.awaken) player.refuse('該禦靈須先覺醒');
      gainStar(player, spirit, spareIds, STAR_UP);
    }),

    openElfAwaken: takes([int], (player, id) => {
      const spirit = spiritOf(player, id);
      const isDue = nextStarOf(spirit)?.awaken && !growthOf(spirit).openAwaken;
      if (!isDue || !player.hasFeature(AWAKENING)) player.refuse('現在無法開啟覺醒');
      raise(spirit, { openAwaken: true });
      player.push(AWAKENING_OPENED, id);
    }),

    activateAwakenStage: takes([int, listOf(int)], (player, id, spareIds) => {
      const spirit = awakening(player, id);
      const { star, awakenStage } = growthOf(spirit);
      const stage = row('elfAwaken', spirit.templateId, awakenStage + 1) ?? player.refuse('節點已全部點亮');
      // pay runs while the object is built, so if it refuses, the stage stays as it was.
      const growth = { star, starConsumeCount: pay(player, spirit, spareIds, stage), awakenStage: awakenStage + 1 };
      raise(spirit, growth);
      player.push(STAGE_LIT, { itemId: id, ...growth });
    }),

    breakThroughAwaken: takes([int, listOf(int)], (player, id, spareIds) => {
      const spirit = awakening(player, id);
      if (growthOf(spirit).awakenStage < STAGES) player.refuse('節點尚未全部點亮');
      gainStar(player, spirit, spareIds, BROKEN_THROUGH);
    }),

    initElfPhoto: takes([int], (player, templateId) => {
      const entry = albumOf(player)[templateId];
      if (entry?.state !== READY) player.refuse('該圖鑑無法啟動');
      entry.state = ACTIVATED;
      player.bag.give(needRow('elf', templateId).photoAwardList ?? [], true);
      player.push(PHOTO_ACTIVATED, templateId);
    }),
  },

  areas(player) {
    // Remembers the positions as the client now knows them; levelUp compares with this to find
    // newly opened ones.
    player.profile.commonData.elfPos = positionsOf(player);
    const entries = Object.entries(albumOf(player)).map(([id, { state, star }]) => [id, `${state}#${star}`]);
    return { elfData: { elfMapPhoto: Object.fromEntries(entries) } };
  },

  levelUp(player) {
    const positions = positionsOf(player);
    // The lists are compared as text, because two arrays with the same content are not equal by
    // themselves.
    if (String(positions) === String(player.profile.commonData.elfPos)) return;
    player.profile.commonData.elfPos = positions;
    player.push(POSITIONS_OPENED, positions);
  },

  singlePacks: [FREE, PLACED],
  arrivals: { [FREE]: enterInAlbum },
  playerOwns: { [MARROW]: 400, [BLOSSOM]: 400 },

  once: {
    spirits(player) {
      // Skips a player who already has a spirit in position, so the set is not added on top of his
      // own.
      if (!player.practised || ownSpirits(player).some(({ pos }) => pos)) return;
      for (const [id, pos = 0, growth] of PRACTISED) {
        const spirit = player.bag.item(player.bag.add([{ id, num: 1 }])[0].id);
        place(spirit, pos);
        if (growth) raise(spirit, growth);
        // Comes after raise, so that the album sees the star the spirit has been given.
        enterInAlbum(player, spirit);
      }
      // The loop has entered these four kinds, so their entries exist by now.
      for (const id of [CAT, BADGER, FOX, CARP]) albumOf(player)[id].state = ACTIVATED;
    },
  },
});
