import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { playGameIn } from '../../../../../world/playGame';
import { ResonateArenaService } from './ResonateArenaService';

it('offers the award of a floor that is won, though its record leaves out the 0', async () => {
  const game = await playGameIn({ terse: true }, 'player', ResonateArenaService);
  const due = () => GameData.resonateArenaData.getPointAwardCountUnreceived();
  const before = due();
  await game.press('resonateArenaRO', '登仙臺通過 (關卡)', '208');
  expect(due() - before).toBe(1);
});
