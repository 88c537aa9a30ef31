import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../../../world/playGame';
import { FormationService } from './FormationService';

it('keeps what an answer leaves out, and has room for a type that was never saved', async () => {
  const { answer } = await playGame('player', FormationService);
  const { formationData } = GameData;
  const preset = formationData.getPreinstallFormation(1)!;
  const heroes = [...preset.warriorList];
  answer(2304, { templateId: 1, name: '守關' });
  expect([preset.getName(), preset.warriorList]).toEqual(['守關', heroes]);

  formationData.formationMap = {};
  const guard = formationData.getFormationByType(17);
  const warriorList = [{ templateId: 101, pos: 4 }, { templateId: 221 }];
  answer(2302, { templateId: 0, type: 17, warriorList });
  const placed = [warriorList[0], { templateId: 221, pos: 0 }];
  expect([guard.warriorList, formationData.getFormationByType(17)]).toEqual([placed, guard]);
});
