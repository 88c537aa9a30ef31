/*
 * Answers a claim with null for the top tier and checks that its list stays empty while the base
 * levels are stored and the awards shown.
 */
import { expect, it, vi } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { playGameIn } from '../../../../../world/playGame';
import { BattlePassService } from './BattlePassService';

it('shows what was taken also while nothing of the top tier was', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGameIn({ terse: true }, 'player', BattlePassService);
  // The cast lets null through, which the type of the answer does not allow.
  game.answer(50172, { baseReceives: [1, 2], highReceives: null, awards: [{ id: 10100001, num: 5 }] } as never);
  const { baseReceives, highReceives } = GameData.battlePassData;
  expect([baseReceives, highReceives]).toEqual([[1, 2], []]);
  expect(game.shown('AwardResultView.alert')).toHaveLength(1);
});
