import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../../world/playGame';
import { SoulFeed } from './SoulFeed';

const [SAND, CRYSTAL, TINDER] = [160100001, 160100002, 160200001];
const [PIECE, ORANGE, LOCKED, FORGED] = [150100015, 150200025, 150200016, 150100026];

async function start() {
  const game = await playGame('player', ItemService);
  const soul = GameData.itemData.getItemPack(17).getItemByTemplateId(PIECE)!.needInstance(SoulEquip);
  const feed = new SoulFeed(soul);
  const offer = (templateId: number) => feed.consumeArr.find(({ item }) => item.templateId === templateId);
  feed.rebuild();
  return { game, soul, feed, offer };
}

it('offers the best materials first, and spares what is precious', async () => {
  const { feed, offer, soul } = await start();
  expect(feed.consumeArr.slice(0, 2).map(({ item }) => item.templateId)).toEqual([CRYSTAL, SAND]);
  expect(offer(ORANGE)).toBeUndefined();
  GameData.profile.simpleData.soulSelect = true;
  feed.rebuild();
  expect([ORANGE, LOCKED, FORGED, TINDER].map((id) => !!offer(id))).toEqual([true, false, false, false]);
  expect(feed.consumeArr.some(({ item }) => item === soul.item)).toBe(false);
});

it('fills one level at a time, with no more than it takes', async () => {
  const { feed, offer } = await start();
  feed.fill();
  expect([feed.target, feed.chosen.length, offer(SAND)!.num]).toEqual([{ level: 1, exp: 0 }, 1, 2]);
  feed.fill();
  expect([feed.target, offer(SAND)!.num]).toEqual([{ level: 2, exp: 0 }, 6]);
});

it('drops what is no longer offered, and keeps the rest', async () => {
  const { feed, offer } = await start();
  GameData.profile.simpleData.soulSelect = true;
  feed.rebuild();
  for (const id of [ORANGE, CRYSTAL]) offer(id)!.choose(1);
  GameData.profile.simpleData.soulSelect = false;
  feed.rebuild();
  expect(feed.chosen).toEqual([{ id: offer(CRYSTAL)!.item.id, num: 1 }]);
});

it('chooses nothing beyond the top level', async () => {
  const { feed, soul, offer } = await start();
  soul.setData({ strengthenLevel: 19, strengthenExp: 3900 });
  offer(CRYSTAL)!.choose(1);
  feed.fill();
  expect([feed.target, feed.isAtTop, feed.chosen.length]).toEqual([{ level: 20, exp: 0 }, true, 1]);
});
