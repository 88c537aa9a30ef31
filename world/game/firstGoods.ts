import { cardOf, firstLineup, formCardOf } from '../features/warrior/heroes';
import { row, rowsOf } from '../sheets';
import type { Player } from './Player';
import type { Goods } from './sheet';

const JADE = 10100001;
const COPPER = 10100011;
const CURRENCIES = 1;
const PROPS = 2;
const DECORATIONS = 319;
const VIP_EXPERIENCE = 10100031;

/** A practised role has plenty of everything that piles up, so that any screen can be tried. These are the exceptions. */
const counts: Record<number, number> = {
  /** Too few pieces to make anything of. */
  70700001: 20,
  /** Two partners could join at once: one by his card, others by their fragments, the rest not yet. */
  [cardOf(222)]: 1,
  70300226: 80,
  /** A further form of one of his heroes. */
  [formCardOf(22102)]: 1,
  70300227: 10,
  130100001: 3,
  70400001: 12,
  70400002: 5,
  160100001: 60,
  160100002: 5,
  160200001: 20,
  /** More time for one frame, another one anew, a third for good, and a head. Other decorations he has to find. */
  31900003: 1,
  31900004: 1,
  31920006: 1,
  31910002: 1,
};

/** Gear that nobody wears yet; some of it is better than what is worn. */
const spare = [
  60100003, 60100004, 60200002, 60300005, 60400004, 60500003, 60600002, 90100002, 90100003, 90100004, 150100015,
  150200025, 150300036, 150400014,
];

export function* firstGoods(player: Player): Generator<Goods> {
  if (!player.practised) {
    yield* [
      { id: JADE, num: 200 },
      { id: COPPER, num: 5000 },
    ];
    return;
  }
  for (const { id = 0, category = 0 } of rowsOf('item')) {
    const pack = row('itemCategory', category)?.packIndex;
    if (id === VIP_EXPERIENCE) yield { id, num: row('vip', player.profile.vip)?.exp ?? 0 };
    else if (id in counts) yield { id, num: counts[id] };
    else if (pack === CURRENCIES) yield { id, num: 1_000_000 };
    else if (pack === PROPS && category !== DECORATIONS) yield { id, num: 50 };
  }
  for (const id of spare) yield { id, num: 1 };
}

interface WornGear {
  id: number;
  /** The warrior who wears it. */
  pos: number;
  instance?: object;
}

/** What the first three of a practised lineup wear: less with each. */
export function* firstGear(player: Player): Generator<WornGear> {
  if (!player.practised) return;
  for (const [place, pos] of firstLineup.slice(0, 3).entries()) {
    const grade = 3 - place;
    for (let line = 0; line < 6 - place; line++) {
      yield {
        id: 60100000 + line * 100_000 + grade,
        pos,
        instance: { strengthenLevel: 10 - 3 * place, strengthenExp: 0 },
      };
    }
    for (let slot = 1; slot <= 3 - place; slot++) yield { id: 90100001 + place, pos, instance: { pos: slot } };
  }
  const [protagonist] = firstLineup;
  for (const id of [150100014, 150200015, 150300014]) yield { id, pos: protagonist };
}
