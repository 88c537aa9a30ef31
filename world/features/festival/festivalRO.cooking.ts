/*
 * Runs a kitchen for partners and a dumpling stall for guests, as two separate activities with
 * their own state. A cooked dish has one of three qualities; a perfect one adds a photo that can
 * be activated once for an award, and dishes can be given to partners for gifts up to a counted
 * limit. Dumplings are made from three kinds of material, and each guest can be served once from
 * his day on.
 */
import { chance } from '@/engine/time/sources';
import { count, int, listOf } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';
import { activity } from '../activity/blocks';
import { around, friendOf, friends } from '../favor/friends';
import { showPoints } from '../pve/scenes';
import { dumplingRecipes, guests, materials, PLAIN_DUMPLING, SKINS, thanksFor } from './dumplings';
import { copper, flowers, goods, jade } from './goods';
import { dishOf, GOOD, PERFECT, PLAIN, recipes, seasonings } from './recipes';

const [RECIPES, COOKED, ACTIVATED, SENT] = [65601, 65602, 65603, 65604] as const;
const [DUMPLINGS, MADE, SERVED] = [65611, 65612, 65613] as const;
const GIFTS = 2166;
const [LEAST, MOST] = [3, 4];
/**
 * Both the number of lines a partner gets and the range of the index drawn when he is given a
 * dish; the two must match.
 */
const ANSWERS = 3;

const kitchen = activity(6010);
/**
 * Photos holds the recipes cooked perfectly, and activated those of them already paid for.
 */
const stateOf = kitchen.area('festivalKitchen', () => ({
  photos: [] as number[],
  activated: [] as number[],
  /** By hero: the perfect dishes that he has had. */
  tasted: {} as Record<number, number[]>,
}));

/** For each perfect dish that is new. */
const photoAwards = [jade(50), copper(5000)];
// Pays for photos that were left unactivated: with photos 1 and 2 and only 1 activated, one award
// of 50 jade and 5000 copper remains.
kitchen.on({
  rest(player) {
    const { photos, activated } = stateOf(player);
    return photos.flatMap((id) => (activated.includes(id) ? [] : photoAwards));
  },
});

const dumplingDays = activity(6013);
/**
 * Known holds the recipes made so far, served the guests who have eaten.
 */
const dumplingsOf = dumplingDays.area('festivalDumplings', () => ({ known: [] as number[], served: [] as number[] }));

/** The guests stand in the market from their day on. */
dumplingDays.on({
  login(player) {
    const today = dumplingDays.day(player.world);
    // On day 3 the first three guests stand here and the fourth, due on day 5, goes into the other
    // list.
    const here = guests.flatMap(({ id, day }) => (day <= today ? id : []));
    const later = guests.flatMap(({ id, day }) => (day > today ? id : []));
    showPoints(player, here, later);
  },
  // Nobody is shown any more, and all guests are handed over as points to hide.
  leave: (player) =>
    showPoints(
      player,
      [],
      guests.map(({ id }) => id),
    ),
});

const thanks = [
  '熱的。好久沒有人等我吃飯了。',
  '這條魚游過的水，我喝出來了。',
  '你下廚？那我得坐下來吃。',
  '下次少放半勺，多坐一會兒。',
  '碗我來洗，你再說說外頭的事。',
  '留了一半，給明天。',
];

/** What a partner gives for one dish. */
const gifts = {
  [PLAIN]: [copper(2000)],
  [GOOD]: [copper(4000), flowers(5)],
  [PERFECT]: [copper(6000), flowers(10), jade(10)],
};

/** Dishes for partners, and dumplings for guests. Its codes begin at 65601. */
export default remote({
  today: [['activateSupplePhoto', 2]],

  methods: {
    getFestivalSuppleList(player) {
      const { photos, activated, tasted } = stateOf(player);
      player.push(RECIPES, {
        supplementVOList: recipes,
        favorVOList: friends.map(({ warriorId: id, taste }) => ({ id, bubbles: around(thanks, taste, ANSWERS) })),
        festivalSuppleIds: [...photos],
        festivalSuppleActiveds: [...activated],
        festivalSuppleFavorIds: tasted,
      });
    },

    cookSupple: takes([int, int, listOf(int)], (player, id, fish, chosen) => {
      kitchen.need(player);
      // The fish must belong to the recipe; a right id with another fish is refused as well.
      const recipe = recipes.find((one) => one.id === id && one.mainId === fish) ?? player.refuse('食譜不存在');
      const isKnown = chosen.every((one) => seasonings.some((seasoning) => seasoning.id === one));
      if (!isKnown || chosen.length < LEAST || chosen.length > MOST) player.refuse('佐料不合適');
      // Only the fish is used up; the seasonings cost nothing.
      player.bag.take([goods(fish, 1)]);
      // Counted over the recipe's own seasonings, so a repeated choice counts once and a wrong
      // extra one does no harm.
      const right = recipe.selectIds.filter((one) => chosen.includes(one)).length;
      const color = right === recipe.selectIds.length ? PERFECT : right === 2 ? GOOD : PLAIN;
      const { photos } = stateOf(player);
      // A photo is noted once, however often the dish succeeds.
      if (color === PERFECT && !photos.includes(id)) photos.push(id);
      player.bag.give([goods(dishOf(id, color), 1)], true);
      player.push(COOKED, dishOf(id, color));
    }),

    activateSupplePhoto: takes([int], (player, id) => {
      const { photos, activated } = stateOf(player);
      kitchen.need(player);
      // The photo must be there and not yet activated, which keeps the award to one per recipe.
      if (!photos.includes(id) || activated.includes(id)) player.refuse('無法啟動');
      activated.push(id);
      player.bag.give(photoAwards, true);
      player.push(ACTIVATED, id);
    }),

    festivalSuppleSendGift: takes([int, count, int], (player, dish, num, warriorId) => {
      kitchen.need(player);
      // An unknown item has no category and is refused by the next check.
      const { category, color = PLAIN } = row('item', dish) ?? {};
      if (category !== 2203 || !friendOf(warriorId)) player.refuse('無法贈送');
      player.bag.take([goods(dish, num)]);
      const counter = player.counter(GIFTS);
      // All dishes given are taken, but only as many as the counter has left are rewarded. Five
      // good dishes with 2 left bring 8000 copper and 10 flowers.
      const paid = Math.min(num, counter.left);
      if (paid) counter.spend(paid);
      // With nothing left on the counter every amount is zero and the list ends up empty.
      const awards = gifts[color].map((gift) => goods(gift.id, gift.num * paid)).filter((gift) => gift.num);
      player.bag.give(awards, true);
      // A perfect dish counts as tasted even when it earned no gift; the list for a partner is
      // made at his first dish.
      const tasted = (stateOf(player).tasted[warriorId] ??= []);
      const isNew = color === PERFECT && !tasted.includes(dish);
      if (isNew) tasted.push(dish);
      // Gives 1, 2 or 3, counted from one.
      const index = 1 + Math.floor(chance() * ANSWERS);
      player.push(SENT, { index, warriorId, newPerfectSupple: isNew ? dish : 0, awards });
    }),

    getFestivalDumplingData(player) {
      const { known, served } = dumplingsOf(player);
      player.push(DUMPLINGS, {
        dumplings: dumplingRecipes.map((recipe) => ({ ...recipe, activated: known.includes(recipe.id) })),
        materials,
        guests: dumplingDays.isOn(player.world) ? guests : [],
        received: [...served],
      });
    },

    makeDumpling: takes([listOf(int)], (player, ids) => {
      dumplingDays.need(player);
      // Goes through the materials and not the ids sent, so unknown ids drop out and repeated ones
      // count once. 101, 101, 201 yields only two types and is refused.
      const types = materials.flatMap(({ id, type }) => (ids.includes(id) ? type : []));
      if (ids.length !== 3 || new Set(types).size !== 3) player.refuse('食材不合適');
      player.bag.take([goods(SKINS, 10)]);
      // Order does not matter. Three fitting materials without a recipe, such as 101, 201 and 302,
      // still use the skins and give the plain dumpling, which is not noted as known.
      const recipe = dumplingRecipes.find((one) => one.materials.every((id) => ids.includes(id)));
      const { known } = dumplingsOf(player);
      if (recipe && !known.includes(recipe.id)) known.push(recipe.id);
      const made = recipe?.id ?? PLAIN_DUMPLING;
      player.bag.give([goods(made, 1)], true);
      player.push(MADE, made);
    }),

    receiveDumplingNpcAward: takes([int, int], (player, dumpling, pointId) => {
      dumplingDays.need(player);
      const { served } = dumplingsOf(player);
      const guest = guests.find(({ id }) => id === pointId) ?? player.refuse('客人不存在');
      if (guest.day > dumplingDays.day(player.world)) player.refuse('客人尚未到來');
      // Noted by guest and not by dumpling, so a second one of another kind is refused too.
      if (served.includes(pointId)) player.refuse('已贈送過當前客人餃子');
      if (row('item', dumpling)?.category !== 2301) player.refuse('無法贈送');
      player.bag.take([goods(dumpling, 1)]);
      served.push(pointId);
      // Whether he likes it changes only the amount; he counts as served either way.
      const awardList = thanksFor(guest.likes.includes(dumpling));
      player.bag.give(awardList, true);
      player.push(SERVED, { pointId, awardList });
    }),
  },

  activities: [kitchen, dumplingDays],
  playerOwns: {
    [SKINS]: 80,
    23010001: 3,
    23010003: 1,
    220100021: 6,
    220100022: 4,
    220100023: 5,
    [dishOf(1, PERFECT)]: 2,
    [dishOf(2, GOOD)]: 5,
    [dishOf(3, PLAIN)]: 3,
  },

  once: {
    festivalKitchen(player) {
      // The second photo is left open for him to activate.
      if (player.practised) Object.assign(stateOf(player), { photos: [1, 2], activated: [1] });
    },
    dumplings(player) {
      if (player.practised) dumplingsOf(player).known = [23010001];
    },
  },
});
