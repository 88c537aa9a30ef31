/*
 * Lets a player activate gus with cards, raise their stars, link them to heroes, wash their four
 * attribute rates and raise their talent. The gu records and the sums over them come from gus.ts,
 * and the methods here check, take the cost, change the record and push it. A wash only writes
 * offers beside the rates in force, which saveWash then takes over or drops. Since gus feed the
 * attributes of heroes, a change of worth is followed by a push of those heroes it touches.
 */
import { chance } from '@/engine/time/sources';
import type { GuRecord } from '@/model/meta/gu/Gu';
import { area } from '../../game/area';
import { flag, int, listOf } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { played } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { constant } from '../item/things';
import { progress } from '../quests/quests';
import { PROTAGONIST } from '../warrior/heroes';
import { asAttack, ownWarriors, pushWarrior, pushWarriors, type Warrior, warriorOf } from '../warrior/warriors';
import {
  ATTRIBUTES,
  addGu,
  guOf,
  isAllOrange,
  orangeFrom,
  ownGus,
  reachedBy,
  servantsOf,
  talentOf,
  totalBonus,
  worthOf,
} from './gus';
import { CENTIPEDE, COIN, cardOf, DEW, DREAMER, FIREFLY, GILDED, MARROW, MOTH } from './kinds';

const MUTATED = 1483;
const TALENT_RAISED = 1484;
const ACTIVATED = 1485;
const STAR_RAISED = 1486;
const LINKED = 1487;
const LOCKED = 1488;
const SAVED = 1489;
const WASHED = 1491;
const UNLINKED = 1512;

const WASHES = 2157;
const WASH_COST = 7014;
/**
 * At least two attributes therefore get an offer in every wash.
 */
const MOST_LOCKS = 2;
const MUTATES = 0.04;
/** The bands of a wash, by what it rolls. */
const ROLLS: [share: number, from: number, to: number][] = [
  [0.3, 10, 34],
  [0.65, 35, 61],
  [0.87, 62, 81],
  [1, 84, 100],
];

/** Who has played for long: one at its last star, one that has mutated, one a line short of all orange, one that serves two heroes. */
const PRACTISED: [id: number, growth: Partial<GuRecord>][] = [
  [GILDED, { star: 5, attRate: 71, phyDefRate: 88, magDefRate: 40, hpRate: 63 }],
  [MOTH, { star: 3, mutate: true, attRate: 90, phyDefRate: 33, magDefRate: 66, hpRate: 52 }],
  [DREAMER, { star: 2, attRate: 96, phyDefRate: 85, magDefRate: 91, hpRate: 58 }],
  [CENTIPEDE, { star: 3, attRate: 64, phyDefRate: 38, magDefRate: 29, hpRate: 47 }],
  [FIREFLY, {}],
];
/** Cards in his bag. One of them activates a sixth gu. */
const HELD: Goods[] = [
  { id: cardOf(FIREFLY), num: 8 },
  { id: cardOf(COIN), num: 5 },
  { id: cardOf(GILDED), num: 5 },
  { id: cardOf(MOTH), num: 4 },
  { id: cardOf(CENTIPEDE), num: 6 },
  { id: cardOf(DREAMER), num: 2 },
];

/** What an operator has ordered of the next wash. */
const luckOf = area('guLuck', () => ({ orange: false, mutates: false }));

/**
 * The shares are running sums, so the first one above the roll names the band, and a second roll
 * picks evenly within it, both ends included. Rolls of 0.7 and 0.5 give the band 62 to 81 and then
 * 62 + 10 = 72. The last share of 1 makes sure that a band is found.
 */
const rollRate = () => {
  const roll = chance();
  const [, from, to] = ROLLS.find(([share]) => roll < share)!;
  return from + Math.floor(chance() * (to - from + 1));
};

/** A locked card is never taken for a star. */
function payStar(player: Player, card: number, costs: Goods[]) {
  const free = player.bag.items.filter(({ templateId, lock }) => templateId === card && !lock);
  for (const { id, num } of costs) {
    // Other goods are taken by id and amount. The gu's own cards are picked item by item, one from
    // each, so that locked ones can be passed over.
    if (id !== card) player.bag.take([{ id, num }]);
    else if (free.length < num) player.refuse('可消耗的靈蠱不足');
    else player.bag.takeItems(free.slice(0, num).map((item) => ({ id: item.id, num: 1 })));
  }
}

/** The heroes whom a gu serves get stronger with it. */
function pushServed(player: Player, { linkWarriorInfo }: GuRecord) {
  // The keys are hero ids and the values slot positions. Wash and talent change only the worth
  // given to linked heroes, so the rest need no push.
  for (const id of Object.keys(linkWarriorInfo)) pushWarrior(player, Number(id));
}

function checkSlot(player: Player, { level, forms, formId }: Warrior, pos: number) {
  const slot = row('guPosOpen', pos) ?? player.refuse('蠱連位不存在');
  // Both the hero's level and the star of the form now worn must reach what the slot asks.
  if (level < slot.level! || forms[formId].star < slot.star!) player.refuse('蠱連位尚未開啟');
}

/** Gives back what a wash has offered. */
const forget = (gu: GuRecord) => {
  // An offer of 0 means that there is none; locking and saving both rely on this.
  for (const { offer } of ATTRIBUTES) gu[offer] = 0;
};

/** Each gu serves as many heroes as it can, where they have room for it. */
function serveAll(player: Player) {
  for (const { linkWarriorInfo, templateId: id, star } of ownGus(player)) {
    for (const warrior of ownWarriors(player)) {
      const { templateId, level, forms, formId } = warrior;
      // Worked out anew for each pair, because links made earlier in these loops fill slots and
      // count towards the limit of the gu.
      const taken = servantsOf(player, warrior).map((gu) => gu.linkWarriorInfo[templateId]);
      const free = rowsOf('guPosOpen').find(
        (slot) => !taken.includes(slot.pos!) && level >= slot.level! && forms[formId].star >= slot.star!,
      );
      const isFull = Object.keys(linkWarriorInfo).length >= needRow('guStar', id, star).linkNum!;
      // A link is tested by whether its position is truthy, here and in servantsOf, so positions
      // must start above 0.
      if (free && !isFull && !linkWarriorInfo[templateId]) linkWarriorInfo[templateId] = free.pos!;
    }
  }
}

export default remote({
  today: [played(WASHES), ['active', 1007], serveAll],

  methods: {
    active: takes([int], (player, id) => {
      const { card } = row('gu', id) ?? player.refuse('靈蠱不存在');
      if (ownGus(player).some(({ templateId }) => templateId === id)) player.refuse('靈蠱已啟動');
      const cards = player.bag.items.filter(({ templateId }) => templateId === card);
      // Unlocked cards sort first, so a locked one is spent only when there is no other. The
      // filter has made a new array, so sorting leaves the bag's order alone.
      const [spent] = cards.sort((a, b) => Number(a.lock) - Number(b.lock));
      if (!spent) player.refuse('靈蠱卡不足');
      player.bag.takeItems([{ id: spent.id, num: 1 }]);
      player.push(ACTIVATED, addGu(player, id));
      // A new gu adds its stars to the total, whose bonus goes to every hero, so linked heroes
      // alone would not do.
      pushWarriors(player);
    }),

    upgradeStar: takes([int], (player, id) => {
      const gu = guOf(player, id);
      if (!row('guStar', id, gu.star + 1)) player.refuse('已達最高星級');
      // The price stands in the row of the present star, while the check above asks for the row of
      // the next.
      payStar(player, needRow('gu', id).card!, needRow('guStar', id, gu.star).consumeList!);
      gu.star++;
      player.push(STAR_RAISED, gu);
      pushWarriors(player);
    }),

    linkWarrior: takes([int, listOf(int), int], (player, warriorId, [id], pos) => {
      const gu = guOf(player, id);
      checkSlot(player, warriorOf(player, warriorId), pos);
      // To move to another slot of the same hero, the gu has to be unlinked first. This also keeps
      // it out of breakList below.
      if (gu.linkWarriorInfo[warriorId]) player.refuse('該夥伴已連結此靈蠱');
      if (Object.keys(gu.linkWarriorInfo).length >= needRow('guStar', id, gu.star).linkNum!) {
        player.refuse('該靈蠱可連結的夥伴已達上限');
      }
      // A slot holds one gu, so whichever sits there is pushed out, and both sides go to the
      // client in one message. The list is built before the links are deleted, as the filter reads
      // them.
      const breakList = ownGus(player).filter(({ linkWarriorInfo }) => linkWarriorInfo[warriorId] === pos);
      for (const { linkWarriorInfo } of breakList) delete linkWarriorInfo[warriorId];
      gu.linkWarriorInfo[warriorId] = pos;
      player.push(LINKED, { linkList: [gu], breakList });
      pushWarrior(player, warriorId);
    }),

    breakWarrior: takes([int, listOf(int), int], (player, warriorId, [id], pos) => {
      const gu = guOf(player, id);
      if (gu.linkWarriorInfo[warriorId] !== pos) player.refuse('該夥伴未連結此靈蠱');
      delete gu.linkWarriorInfo[warriorId];
      player.push(UNLINKED, [gu]);
      pushWarrior(player, warriorId);
    }),

    lockAttr: takes([int, int], (player, id, type) => {
      const gu = guOf(player, id);
      if (!ATTRIBUTES.some((attribute) => attribute.type === type)) player.refuse('屬性不存在');
      // Offers were rolled under the present locks, so these stay fixed until the result is saved
      // or dropped.
      if (ATTRIBUTES.some(({ offer }) => gu[offer])) player.refuse('保存/放棄洗髓結果後才可更改鎖定');
      const isLocked = gu.lockAttr.includes(type);
      if (!isLocked && gu.lockAttr.length >= MOST_LOCKS) player.refuse('最多鎖定兩條屬性！');
      // The same request locks and unlocks; unlocking is possible even with both locks in use.
      gu.lockAttr = isLocked ? gu.lockAttr.filter((other) => other !== type) : [...gu.lockAttr, type];
      player.push(LOCKED, gu);
    }),

    wash: takes([int], (player, id) => {
      const gu = guOf(player, id);
      const luck = luckOf(player);
      // Judged by the rates in force, not by an offer still waiting. Such an offer does not stop a
      // new wash, which writes over it.
      if (isAllOrange(gu)) player.refuse('四條屬性均已達到橙色');
      player.counter(WASHES).spend();
      player.bag.take([costOfWash()]);
      // An ordered orange wash rules out a chance mutation, but not an ordered one. A gu mutates
      // once.
      const mutates = !gu.mutate && (luck.mutates || (!luck.orange && chance() < MUTATES));
      // Takes effect at once, whether or not the offer is saved. It must be set before the offers,
      // because orangeFrom picks its bands by it.
      if (mutates) gu.mutate = true;
      for (const { type, offer } of ATTRIBUTES) {
        // An ordered result lands just inside the orange band: a floor of 85 gives 86, 87, 88 and
        // 89.
        const rate = luck.orange ? orangeFrom(gu) + type : rollRate();
        gu[offer] = gu.lockAttr.includes(type) ? 0 : rate;
      }
      // Both orders end with this wash, even one that had no effect on it.
      Object.assign(luck, { orange: false, mutates: false });
      player.push(WASHED, gu);
      progress(player, 'guWash');
      if (!mutates) return;
      player.push(MUTATED, gu);
      pushServed(player, gu);
    }),

    saveWash: takes([int, flag], (player, id, keep) => {
      const gu = guOf(player, id);
      if (!ATTRIBUTES.some(({ offer }) => gu[offer])) player.refuse('沒有可保存的洗髓結果');
      // Lower rates replace higher ones too. Locked attributes have an offer of 0 and keep their
      // rate.
      for (const { rate, offer } of ATTRIBUTES) if (keep && gu[offer]) gu[rate] = gu[offer];
      forget(gu);
      player.push(SAVED, gu);
      if (keep) pushServed(player, gu);
    }),

    upgradeTalent: takes([int], (player, id) => {
      const gu = guOf(player, id);
      if (!isAllOrange(gu)) player.refuse('四條屬性均達到橙色後可突破');
      if (!talentOf(gu, gu.talentLevel + 1)) player.refuse('天賦已達最高級');
      player.bag.take(talentOf(gu)!.consumes!);
      // Must run before the level rises and the rates are cleared, since it reads both. With 400
      // in the talent row, a rate of 90 and 100 kept from before, 360 + 100 = 460 is carried over.
      gu.talentAttrs = reachedBy(gu);
      gu.talentLevel++;
      gu.lockAttr = [];
      // Washing starts again from 0 here, not from the 20 of a new gu. The worth does not fall,
      // because talentAttrs now holds what was reached.
      for (const { rate } of ATTRIBUTES) gu[rate] = 0;
      forget(gu);
      player.push(TALENT_RAISED, gu);
      pushServed(player, gu);
    }),
  },

  areas: (player) => ({ guData: { gus: ownGus(player) } }),

  attributes(add, player, warrior, formId) {
    // Linked gus strengthen only their own hero, while the bonus for the star total below goes to
    // each one.
    for (const gu of servantsOf(player, warrior)) add(asAttack(formId, worthOf(gu)));
    add(asAttack(formId, totalBonus(player)));
  },

  reborn(player, warriorId) {
    // Collected before the links go, as the filter depends on them; the returned records then show
    // the hero removed.
    const guVOs = ownGus(player).filter(({ linkWarriorInfo }) => linkWarriorInfo[warriorId]);
    for (const { linkWarriorInfo } of guVOs) delete linkWarriorInfo[warriorId];
    return { guVOs };
  },

  playerOwns: { [DEW]: 200, [MARROW]: 60 },

  once: {
    gus(player) {
      if (!player.practised) return;
      for (const [id, growth] of PRACTISED) addGu(player, id, growth);
      // Set directly, without the checks of linkWarrior: two heroes, each with this gu in slot 1.
      guOf(player, CENTIPEDE).linkWarriorInfo = { [PROTAGONIST]: 1, 221: 1 };
      const locked = player.bag.add(HELD).find(({ templateId }) => templateId === cardOf(CENTIPEDE))!;
      // Leaves a locked item among the cards, which payStar passes over and active takes last.
      player.bag.item(locked.id).lock = true;
    },
  },

  switches: {
    下次洗髓全橙: (player) => void (luckOf(player).orange = true),
    下次洗髓異變: (player) => void (luckOf(player).mutates = true),
    '靈蠱卡 (蠱 數量)': (player, value) => {
      // Takes a gu id, not a card id, and then an amount. "12" alone means 3 cards of gu 12.
      const [id = COIN, num = 3] = value.split(' ').filter(Boolean).map(Number);
      player.bag.give([{ id: row('gu', id)?.card ?? player.refuse('沒有這種靈蠱'), num }]);
    },
  },
});

/**
 * The constant is text of the form id_amount: "55_2" would mean two of item 55. Being a const
 * below its users, it may be called only once the module has loaded, as the wash request does.
 */
const costOfWash = (): Goods => {
  const [id, num] = constant(WASH_COST).split('_').map(Number);
  return { id, num };
};
