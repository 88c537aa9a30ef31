import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { clan, clanPrompts, dotOf, playClan } from '../../../../../test/clan';
import { ClanService } from './ClanService';

const { clanData } = GameData;

it('has it from the login without a prompt, and keeps the same objects over a reconnect', async () => {
  const game = await playClan(ClanService);
  const [before, self] = [clan(), clanData.self];
  await game.reconnect();
  expect([clan() === before, clanData.self === self, self?.clanPos, clanPrompts()]).toEqual([true, true, 4, []]);
});

it('lets the shop mark the way to the clan only until that was taken', async () => {
  const game = await playClan(ClanService);
  const marked = dotOf(FeatureId.CLAN);
  clanData.shopRed = false;
  await game.act((own) => own.checkTip());
  await game.reconnect();
  expect([dotOf(700105), dotOf(FeatureId.CLAN)]).toEqual([1, marked - 1]);
});
