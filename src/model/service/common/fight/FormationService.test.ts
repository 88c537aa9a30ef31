import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { FORMATION_GENERAL } from '@/model/meta/fight/FormationData';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { formationRecords } from '../../../../../world/features/fight/keptFormations';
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

const HERO = 101;
const [ONE, OTHER] = [1, 2];

it.each<[lost: string, first: (service: FormationService) => void, then: (service: FormationService) => void]>([
  [
    'a save',
    (service) => service.savePreinstallFormation(ONE, { [HERO]: 5 }),
    (service) => service.savePreinstallFormation(OTHER, { [HERO]: 6 }),
  ],
  [
    'a save, before the line-up is saved',
    (service) => service.savePreinstallFormation(ONE, { [HERO]: 5 }),
    (service) => service.updateDefaultFormation(FORMATION_GENERAL, { [HERO]: 6 }),
  ],
  [
    'a new name',
    (service) => service.changeFormationName(ONE, '守關'),
    (service) => service.changeFormationName(OTHER, '燈下'),
  ],
])(
  'shows each preset as the server keeps it, once that has answered again: lost was the answer to %s',
  async (...row) => {
    const [, first, then] = row;
    const game = await playGame('player', FormationService, FightService);
    const service = Facade.getService(FormationService);
    game.world.faults.aim('loseAnswer');
    for (const change of [first, then]) {
      change(service);
      await game.settle();
    }
    await game.settle();
    const kept = formationRecords(game.player).filter(({ type }) => !type);
    const shown = kept.map(({ templateId }) => GameData.formationData.getPreinstallFormation(templateId)!);
    expect(shown.map(({ name, warriorList }) => [name, warriorList])).toEqual(
      kept.map(({ name = '', warriorList }) => [name, warriorList]),
    );
  },
);
