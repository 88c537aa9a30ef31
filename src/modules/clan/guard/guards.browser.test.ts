import { expect, it } from 'vitest';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import { play } from '../../../../test/play';
import { removeGuards } from '../../../../world/features/clan/guards';
import { ownClan as clanOf } from '../../../../world/features/clan/members';
import { ClanGuardCmd } from '../commands';
import { ownClan } from '../members';
import { GuardGrid } from './GuardGrid';

it.each([
  ['shown', 70010402],
  ['raised by a star', 70010403],
  ['exchanged', 70010405],
])('no longer lists a beast to be %s that has gone while the line was down', async (_, feature) => {
  const game = await play();
  await game.open(ClanGuardCmd, GameData.featureData.getFeature(feature));
  const { id } = guardsOf(ownClan()).getSortGuardList()[0];
  const isListed = () => !!game.all(GuardGrid)[0].grid.cellOf(({ item }) => item.id === id);
  expect(isListed()).toBe(true);
  removeGuards(game.world, clanOf(game.player), [id]);
  await game.reconnect();
  expect(isListed()).toBe(false);
});

it('explains how a star is won', async () => {
  const game = await play();
  await game.open(ClanGuardCmd, GameData.featureData.getFeature(70010403));
  await game.tap('ruleBtn');
  expect(game.text).toContain('即可升星');
});
