import { INN_COPPER } from '@/conf/inn/InnConstants';
import type { GratuityRecord } from '@/model/meta/inn/InnGratuity';
import type { GuestRecord } from '@/model/meta/inn/InnGuestData';
import type { NpcRecord } from '@/model/meta/inn/InnNpc';
import type { ProfessionRecord } from '@/model/meta/inn/InnProfession';
import { area } from '../../game/area';
import { playerOf } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { row, rowsOf } from '../../sheets';
import { PROTAGONIST } from '../warrior/heroes';
import { ownWarriors } from '../warrior/warriors';
import { SKIN } from './plan';

const INFO = 4303;
const EXP = 4330;

export const [MANAGER, WAITER] = [1, 2];
const KEPT = 72 * 3_600_000;

/** The levels that open the places of the waiters. */
const WAITER_LEVELS = [1, 3, 6, 9];

export interface Piece {
  templateId: number;
  level: number;
  skin: number;
  lastAwardTime: number;
  /** What it had made when it was last raised. */
  award?: Goods | null;
  troubleId: number;
  /** When the upgrade that is under way ends. */
  upgradeFinishTime?: number;
}

/** A practised player has raised some. */
const FIRST_LEVELS: Record<number, number> = { 100101: 3, 100102: 2, 100201: 2, 100601: 5 };

const levelRow = (furniture: number, at: number) =>
  rowsOf('furnitureLevel').find((one) => one.furniture === furniture && one.level === at);

export function newPiece(player: Player, templateId: number, level = 1): Piece {
  const { levelSkin = 0 } = levelRow(templateId, level) ?? {};
  return { templateId, level, skin: levelSkin, lastAwardTime: player.world.clock.now(), award: null, troubleId: 0 };
}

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
      level,
      exp: practised ? 7400 : 0,
      grade: practised ? 1 : 0,
      gradeStep: practised ? 8 : 0,
      skin: SKIN,
      currency: practised ? 1280 : 0,
      yaoheStartTime: 0,
      yaoheContinueTime: 0,
      yaoheFinishTime: 0,
      // A practised cook has mastered one of his dishes.
      recipeInfo: Object.fromEntries(dishes.map(({ type }) => [type!, practised && type === 2 ? 5 : 1])) as Record<
        number,
        number
      >,
      drawStage: 0,
    },
    furniture: owned.map(({ id }) => newPiece(player, id!, practised ? FIRST_LEVELS[id!] : 1)),
    /** Skins that were bought, and the pieces on which nobody has looked at them yet. */
    skins: [] as { templateId: number; furnitureMap: Record<number, boolean> }[],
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

/** The level of anybody's inn; 0 while it is shut. The residents' ones follow from their own level. */
export function innLevelOf(world: World, { profileId, level }: { profileId: number; level: number }): number {
  const player = playerOf(world, profileId);
  if (!player) return Math.ceil(level / 10);
  return isOpen(player) ? innOf(player).inn.level : 0;
}

export const isOpen = (player: Player): boolean => player.hasFeature(1002);

export const levelOf = ({ templateId, level }: Piece) => levelRow(templateId, level);
export const nextLevelOf = ({ templateId, level }: Piece) => levelRow(templateId, level + 1);

/** What a piece has made since it was last emptied. */
export function madeBy(player: Player, piece: Piece): Goods | null {
  const { awardItem, awardTime = 0 } = levelOf(piece) ?? {};
  const cycles = Math.floor(Math.min(KEPT, player.world.clock.now() - piece.lastAwardTime) / awardTime);
  const num = awardItem ? awardItem.num * cycles + (piece.award?.num ?? 0) : 0;
  return num > 0 ? { id: awardItem!.id, num } : null;
}

/** By how much everything that the inn has adds to what a meal brings, in percent. */
export function mealExtras(player: Player): { copper: number; exp: number } {
  const { inn, furniture } = innOf(player);
  const reached = rowsOf('innGrade').filter(({ level = 0 }) => level <= inn.grade);
  const sum = (values: (number | undefined)[]) => values.reduce<number>((all, one = 0) => all + one, 0);
  return {
    copper: sum([...furniture.map((piece) => levelOf(piece)?.eatMoneyExtra), ...reached.map((g) => g.eatMoneyExtra)]),
    exp: sum(reached.map((g) => g.eatExpExtra)),
  };
}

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
