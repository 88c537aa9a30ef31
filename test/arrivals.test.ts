// Wherever a list of sources leads, the player sees that place, also when it has lain open under what he was reading.

import { expect, it, vi } from 'vitest';
import { ItemPathViewItem } from '@/component/path/ItemPathViewItem';
import { GameConfig } from '@/conf/GameConfig';
import { Facade, type Mediator } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { ItemPath } from '@/model/meta/item/ItemPath';
import { ItemPathCmd, ProfilePreviewCmd } from '@/modules/common/commands';
import { type Game, play } from './play';

const isSame = (one: ItemPath, other: ItemPath) =>
  one.pathTemplate === other.pathTemplate && `${one.pathTarget}` === `${other.pathTarget}`;

async function follow(game: Game, itemId: number, way: ItemPath): Promise<void> {
  await game.open(ItemPathCmd, itemId);
  await game.tap(game.all(ItemPathViewItem).find(({ dataSource }) => isSame(dataSource!, way))!.goBtn);
  await game.pass(1500);
}

/** What lies in front, with its tabs. */
function front({ app }: Game): string {
  const [popup] = app.popups;
  if (!popup) return GameData.uiStatus.isInInn ? 'the inn' : 'the scene';
  const pages = Facade.getMediators().filter(({ viewComponent }) => popup.contains(viewComponent));
  const tabOf = ({ viewComponent }: Mediator) => (viewComponent as { currentFeature?: Feature | null }).currentFeature;
  return pages.map((page) => [page.constructor.name, tabOf(page)?.id].join(' ')).join(' > ');
}

it('leads to each source of an item from above it, and from wherever else the player is', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await play('player', { whole: true });
  const items = new Map<string, number>();
  for (const { id, path } of GameConfig.getSheetList('item', 'id')) for (const entry of path) items.set(entry, id);
  const places = new Map<string, string>();
  const lost: string[] = [];
  const arrive = async (entry: string, way: ItemPath) => {
    await follow(game, items.get(entry)!, way);
    const place = places.get(entry) ?? front(game);
    places.set(entry, place);
    if (front(game) !== place) lost.push(`${entry}: ${place}, but then ${front(game)}`);
  };
  // He walks to the others, which takes its time.
  const ways = [...items]
    .map(([entry, id]) => [entry, ItemPath.create(entry, id)!] as const)
    .filter(([, way]) => way.available && way.pathTemplate!.feature);
  for (const [entry, way] of ways) {
    await arrive(entry, way);
    await game.open(ProfilePreviewCmd);
    await arrive(entry, way);
  }
  for (const [entry, way] of ways.toReversed()) await arrive(entry, way);
  expect(lost).toEqual([]);
  expect(places.size).toBeGreaterThan(50);
});
