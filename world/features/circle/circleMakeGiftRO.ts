import type { MakeGiftRecord } from '@/model/meta/circle/MakeGift';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { activity, type Ware, Wares } from '../activity/blocks';
import { copper, goods, jade, tokens } from './goods';

const PACKS = 5401;
const CHOSEN = 5402;
const BOUGHT = 5403;
const OPTIONS = 5404;

/** What each group offers. */
const groups: Record<number, Goods[]> = {
  11: [copper(50_000), goods(32000002, 10), goods(32400011, 3), tokens(60)],
  12: [jade(60), goods(34000020, 5), goods(32000003, 2), goods(70300213, 5)],
  21: [goods(32000003, 5), goods(32400011, 10), jade(200), tokens(160)],
  22: [goods(34000021, 2), goods(70300221, 10), goods(70300223, 10), goods(70300226, 10)],
  23: [goods(34000020, 12), goods(32400012, 1), copper(120_000), goods(10300047, 5)],
  31: [goods(32400012, 4), goods(34000021, 6), jade(600), tokens(500)],
  32: [goods(70300225, 20), goods(70300226, 20), goods(70300227, 20), goods(70300228, 20), goods(70300230, 15)],
  33: [goods(30800011, 1), goods(30800012, 1), goods(30800013, 1)],
  34: [goods(35000102, 1), goods(34000020, 30), copper(400_000)],
};
const options = Object.entries(groups).flatMap(([group, awards]) =>
  awards.map((award, i) => ({ id: Number(group) * 100 + i + 1, giftGroup: Number(group), award })),
);

interface Pack extends Ware {
  name: string;
  shopItem: number;
  limit: number;
  giftGroups: number[];
}
const wares: Pack[] = [
  { id: 1, name: '隨心小盒', shopItem: 8511, limit: 5, giftGroups: [11, 12] },
  { id: 2, name: '隨心寶盒', shopItem: 8512, limit: 3, giftGroups: [21, 22, 23] },
  { id: 3, name: '隨心大匣', shopItem: 8513, limit: 2, giftGroups: [31, 32, 33, 34] },
];

const bench = activity(3041);
/** What was chosen for the slots, by pack and group. */
const choicesOf = bench.area('circleMakeGifts', (player) => ({
  chosen: (bench.isPractised(player) ? { 1: { 11: 1101, 12: 1204 }, 2: { 21: 2103 } } : {}) as Record<
    number,
    Record<number, number>
  >,
}));
const choiceOf = (player: Player, { id }: { id: number }) => choicesOf(player).chosen[id] ?? {};

const packs = new Wares<Pack>(bench, 'circleMakeGiftPacks', {
  wares,
  isOffered: (player, pack) => pack.giftGroups.every((group) => choiceOf(player, pack)[group]),
  sold(player, { templateId: id, bought: buyCount }) {
    const chosen = Object.values(choiceOf(player, { id }));
    player.bag.give(
      options.filter((option) => chosen.includes(option.id)).map(({ award }) => award),
      true,
    );
    player.push(BOUGHT, { id, buyCount, refreshTime: 0 });
  },
});

const recordOf = (player: Player, pack: Pack): MakeGiftRecord => {
  const { id, name, shopItem: shopId, limit: limitNum, giftGroups } = pack;
  const buyCount = packs.of(player)[id]?.num ?? 0;
  return { id, name, shopId, limitNum, giftGroups, buyCount, refreshTime: 0, otherAwardMap: choiceOf(player, pack) };
};

/** Packs with slots that the player fills before he pays. */
export default remote({
  activities: [bench],
  paidGoods: packs.paidGoods,

  methods: {
    getMakeGiftTemplate: (player) =>
      player.push(PACKS, bench.isOn(player.world) ? wares.map((pack) => recordOf(player, pack)) : []),
    getOtherAwardTemplate: (player) => player.push(OPTIONS, options),

    makeGift: takes([int, int, int], (player, id, giftGroup, optionId) => {
      bench.need(player);
      const pack = wares.find((one) => one.id === id);
      if (!pack?.giftGroups.includes(giftGroup)) player.refuse('禮包不存在');
      if (!options.some((option) => option.id === optionId && option.giftGroup === giftGroup)) {
        player.refuse('獎勵不存在');
      }
      const { chosen } = choicesOf(player);
      chosen[id] = { ...chosen[id], [giftGroup]: optionId };
      player.push(CHOSEN, { id, otherAwardMap: chosen[id] });
    }),
  },
});
