// Wherever a list of sources leads, the player sees that place, also when it has lain open under what he was reading.

import { expect, it, vi } from 'vitest';
import { ItemPathViewItem } from '@/component/path/ItemPathViewItem';
import { GameConfig } from '@/conf/GameConfig';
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

/** What lies in front, with its tab. */
function front(game: Game): string {
  const [popup] = game.app.popups as { currentFeature?: Feature }[];
  const place = GameData.uiStatus.isInInn ? 'inn' : 'scene';
  return `${place} ${popup?.constructor.name} ${popup?.currentFeature?.id}`;
}

it('leads to each source of an item from wherever the player is, and again from above it', {
  timeout: 120_000,
}, async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await play('player', { whole: true });
  const ways = new Map<string, number>();
  for (const { id, path } of GameConfig.getSheetList('item', 'id')) for (const entry of path) ways.set(entry, id);
  const lost: string[] = [];
  let seen = 0;
  for (const [entry, itemId] of ways) {
    const way = ItemPath.create(entry, itemId);
    // He walks to the others, which takes its time.
    if (!way?.available || !way.pathTemplate!.feature) continue;
    await follow(game, itemId, way);
    const there = front(game);
    await game.open(ProfilePreviewCmd);
    await follow(game, itemId, way);
    if (front(game) !== there || there.includes('ProfilePreview')) lost.push(`${entry}: ${there}, then ${front(game)}`);
    seen++;
  }
  expect(lost).toEqual([]);
  expect(seen).toBeGreaterThan(50);
});
