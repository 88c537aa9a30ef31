import { GameData } from '@/model/meta/GameData';
import { Counter } from '../../world/game/Counter';
import type { Player } from '../../world/game/Player';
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

/** All that a player can pay with, as the server counts it. */
export function meansOf(player: Player): Map<string, number> {
  const { bag } = player;
  return new Map([
    ...bag.items.map(({ id, num }) => [`item ${id}`, num] as const),
    ...rowsOf('item').flatMap(({ id = 0 }) => (bag.isValue(id) ? [[`value ${id}`, bag.count(id)] as const] : [])),
    ...Counter.records(player).map(({ templateId: id }) => [`counter ${id}`, player.counter(id).left] as const),
  ]);
}

export function hasPaid(before: Map<string, number>, after: Map<string, number>): boolean {
  return [...before].some(([what, num]) => (after.get(what) ?? 0) < num);
}

interface Thing {
  id: number;
  templateId: number;
  packIndex: number;
  num: number;
}

const byId = (things: Thing[]) =>
  new Map(
    things.filter(({ num }) => num).map((it) => [it.id, `${it.num} of ${it.templateId} in pack ${it.packIndex}`]),
  );

/** Where the client's goods are not the server's, one line each. */
export function differences({ bag, profile }: Player): string[] {
  const ours = byId(Object.values(GameData.itemData.itemPackDic).flatMap((pack) => pack.getItemList()));
  const theirs = byId(bag.items);
  const pairs = [
    ...[...new Set([...ours.keys(), ...theirs.keys()])].map((id) => [`item ${id}`, ours.get(id), theirs.get(id)]),
    ...(['name', 'level', 'vip'] as const).map((key) => [key, GameData.profile[key], profile[key]]),
  ];
  return pairs
    .filter(([, client, server]) => client !== server)
    .map(([what, client = 'none', server = 'none']) => `${what}: the client has ${client}, the server ${server}`);
}
