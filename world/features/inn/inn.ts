import { INN_COPPER } from '@/conf/inn/InnConstants';
import type { GratuityRecord } from '@/model/meta/inn/InnGratuity';
import type { GuestRecord } from '@/model/meta/inn/InnGuestData';
import type { NpcRecord } from '@/model/meta/inn/InnNpc';
import type { ProfessionRecord } from '@/model/meta/inn/InnProfession';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { row, rowsOf } from '../../sheets';
import { PROTAGONIST } from '../warrior/heroes';
import { ownWarriors } from '../warrior/warriors';
import { SKIN } from './plan';

const INFO = 4303;
const EXP = 4330;

export const [MANAGER, WAITER] = [1, 2];
/** The levels that open the places of the waiters. */
const WAITER_LEVELS = [1, 3, 6, 9];

export interface Piece {
  templateId: number;
  level: number;
  skin: number;
  lastAwardTime: number;
  troubleId: number;
}

export const newPiece = (player: Player, templateId: number): Piece => ({
  ...{ templateId, level: 1, skin: templateId * 10 + 1, lastAwardTime: player.world.clock.now(), troubleId: 0 },
});

/** A player's inn. The ids of guests, visitors and tips lie apart from each other and from those of heroes and points. */
export const innOf = area('inn', (player) => {
  const { practised } = player;
  const level = practised ? 6 : 1;
  // The table that this level opens is still to be bought.
  const owned = rowsOf('furniture').filter(({ innLevel = 0 }) => innLevel <= Math.max(1, level - 1));
  const partners = ownWarriors(player).filter(({ templateId }) => templateId !== PROTAGONIST);
  const waiters = WAITER_LEVELS.map((lockLevel, i): ProfessionRecord => {
    const warriorId = (i < (practised ? 2 : 1) && partners[i]?.templateId) || 0;
    return { type: WAITER, pos: i + 1, warriorId, lockLevel, active: lockLevel <= level };
  });
  const dishes = rowsOf('recipes').filter((dish) => dish.level === 1 && dish.innLevel! <= level);
  return {
    inn: {
      ...{ level, exp: practised ? 2400 : 0, grade: practised ? 1 : 0, gradeStep: 0, skin: SKIN },
      ...{ currency: practised ? 1280 : 0, yaoheStartTime: 0, yaoheContinueTime: 0, yaoheFinishTime: 0 },
      recipeInfo: Object.fromEntries(dishes.map(({ type }) => [type!, 1])) as Record<number, number>,
    },
    furniture: owned.map(({ id }) => newPiece(player, id!)),
    staff: [{ type: MANAGER, pos: 1, warriorId: PROTAGONIST, active: true }, ...waiters] as ProfessionRecord[],
    /** The inn has had its first waiter. */
    hasHired: partners.length > 0,

    guests: [] as GuestRecord[],
    nextGuest: 900_000_001,
    /** How many have eaten here. */
    fed: 0,
    turnsNextAway: false,
    tips: [] as GratuityRecord[],
    nextTip: 700_000_001,

    visitors: [] as NpcRecord[],
    /** When the merchant came last, when the next trouble is due, and how many there have been. */
    merchantTime: 0,
    troubleTime: 0,
    troubles: 0,
    /** When the player went; 0 while he is here. */
    leftTime: 0,
  };
});

export const isOpen = (player: Player): boolean => player.hasFeature(1002);

export const levelOf = ({ templateId, level }: Piece) =>
  rowsOf('furnitureLevel').find((one) => one.furniture === templateId && one.level === level);

export const tillLimit = (player: Player): number =>
  Math.max(0, ...innOf(player).furniture.map((piece) => levelOf(piece)?.currencyLimit ?? 0));

/** Puts copper into the till, as far as it has room. Gives what went in. */
export function fillTill(player: Player, copper: number): number {
  const { inn } = innOf(player);
  const added = Math.max(0, Math.min(copper, tillLimit(player) - inn.currency));
  inn.currency += added;
  return added;
}

export const pushTill = (player: Player) => player.push(INFO, { currency: innOf(player).inn.currency });

export function addExp(player: Player, exp: number) {
  const { inn } = innOf(player);
  inn.exp += exp;
  player.push(EXP, inn.exp);
}

/** The chairs of the player's tables, each with its table. */
export const chairsOf = (player: Player) =>
  innOf(player).furniture.flatMap(({ templateId }) =>
    row('furniture', templateId)!.pointList!.flatMap(({ pointId, waiterPoint }) =>
      waiterPoint ? { pointId, table: templateId } : [],
    ),
  );

export const copper = (num: number) => ({ id: INN_COPPER, num });
