import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { WarriorInfoCmd } from '../../commands';
import { STAR_TAB } from '../features';
import { AwakenSkillCell } from './AwakenSkillCell';

const tab =
  (id: number): Sample['open'] =>
  (game) =>
    game.open(
      WarriorInfoCmd,
      new WarriorInfoContext(GameData.warriorData.getWarrior(id)!, GameData.featureData.getFeature(STAR_TAB)),
    );
const at = (name: string, place: string, ...taps: Step[]): Sample => ({
  switches: [[name, `22101 ${place}`]],
  open: tab(221),
  taps,
});
const firstSkill: Step = (game) => game.tap(game.all(AwakenSkillCell)[0]);

export default {
  steps: at('星位', '4 5', 'activateBtn'),
  rise: at('星位', '4 10'),
  risen: at('星位', '4 10', 'upgradeBtn', 3000),
  top: { open: tab(212) },
  mayAwaken: at('星位', '10 10'),
  fires: at('覺醒進度', '1 5', 'awakenUpBtn'),
  ring: { ...at('覺醒進度', '0 10'), heavy: true },
  staged: at('覺醒進度', '0 10', 'awakenBtn', 3600),
  skill: at('覺醒進度', '2 3 2', firstSkill),
  complete: at('覺醒進度', '2 10 5', 'awakenBtn', 3600, (game) => game.tapAt(360, 200), 2000),
  full: { open: tab(225) },
} satisfies Samples;
