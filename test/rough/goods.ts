import { GameData } from '@/model/meta/GameData';
import { Counter } from '../../world/game/Counter';
import type { Player } from '../../world/game/Player';
import type { Profile } from '../../world/game/profile';
import { rowsOf } from '../../world/sheets';

/** Ids of money begin with 101. */
const isMoney = (id: number) => Math.floor(id / 100_000) === 101;
const PLENTY_OF_MONEY = 5_000_000;
const PLENTY = 500;

/** Plenty of all that piles up in a bag. */
export function enrich({ bag }: Player): void {
  const piles = rowsOf('item').filter(({ id }) => !bag.isValue(id!) && !bag.isSingle(id!));
  bag.give(
    piles.map(({ id }) => ({ id: id!, num: isMoney(id!) ? PLENTY_OF_MONEY : PLENTY })),
    true,
  );
}

/** All that a player can pay with, as the server counts it. Piles of the same goods differ behind the point. */
export function meansOf(player: Player): Map<string, number> {
  const { bag } = player;
  return new Map([
    ...bag.items.map(({ id, templateId, num }) => [`item ${templateId}.${id}`, num] as const),
    ...rowsOf('item').flatMap(({ id = 0 }) => (bag.isValue(id) ? [[`value ${id}`, bag.count(id)] as const] : [])),
    ...Counter.records(player).map(({ templateId: id }) => [`counter ${id}`, player.counter(id).left] as const),
  ]);
}

/** What has been taken in between. */
export function priceOf(before: Map<string, number>, after: Map<string, number>): Map<string, number> {
  const price = new Map<string, number>();
  for (const [pile, num] of before) {
    const [what = ''] = pile.split('.');
    const taken = num - (after.get(pile) ?? 0);
    if (taken > 0) price.set(what, (price.get(what) ?? 0) + taken);
  }
  return price;
}

interface Thing {
  id: number;
  templateId: number;
  packIndex: number;
  num: number;
}

type State = Map<string, string>;

const stateOf = (things: Thing[], { name, level, vip }: Pick<Profile, 'name' | 'level' | 'vip'>): State =>
  new Map([
    ...things
      .filter(({ num }) => num)
      .map((it) => [`item ${it.id}`, `${it.num} of ${it.templateId} in pack ${it.packIndex}`] as const),
    ...Object.entries({ name, level, vip }).map(([key, value]) => [key, `${value}`] as const),
  ]);

/** What both sides have to agree upon, as the server has it. */
export const serverState = ({ bag, profile }: Player) => stateOf(bag.items, profile);

const clientState = () =>
  stateOf(
    Object.values(GameData.itemData.itemPackDic).flatMap((pack) => pack.getItemList()),
    GameData.profile,
  );

export const changes = (before: State, after: State) =>
  [...new Set([...before.keys(), ...after.keys()])].filter((what) => before.get(what) !== after.get(what));

/** Where the client's state is not the server's, one line each. What the client can't have heard of is left out. */
export function differences(player: Player, unheard = new Set<string>()): string[] {
  const [ours, theirs] = [clientState(), serverState(player)];
  return changes(ours, theirs)
    .filter((what) => !unheard.has(what))
    .map((what) => `${what}: the client has ${ours.get(what) ?? 'none'}, the server ${theirs.get(what) ?? 'none'}`);
}
