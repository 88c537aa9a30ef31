import { GridCell } from '@/component/grid/GridCell';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import type { Sample, Samples } from '../../../../../test/sample';
import { WarriorInfoCmd, WarriorWeaponReplaceCmd } from '../../commands';

const hero = (id: number) => GameData.warriorData.getWarrior(id)!;
const tab =
  (id: number): Sample['open'] =>
  (game) =>
    game.open(
      WarriorInfoCmd,
      new WarriorInfoContext(hero(id), GameData.featureData.getFeature(FeatureId.WARRIOR_WEAPONS)),
    );
const replace =
  (id: number): Sample['open'] =>
  (game) =>
    game.open(WarriorWeaponReplaceCmd, hero(id));

export default {
  tab: { open: tab(101) },
  foreign: { open: tab(223) },
  bare: { open: tab(225) },
  replace: { open: tab(101), taps: ['addBtn'] },
  better: { open: replace(101), taps: [(game) => game.tap(game.all(GridCell)[0])] },
  exclusive: { open: replace(221), taps: ['只看專屬'] },
  noWeapons: { account: 'new', open: replace(101) },
} satisfies Samples;
