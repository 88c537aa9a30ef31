import { AwakenSkillCell } from '@/component';
import { NodeView } from '@/component/growth/NodeView';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Point, pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { WarriorInfoCmd } from '../../commands';

const STAR_SAND = 34000020;

const tab =
  (id: number): Sample['open'] =>
  (game) =>
    game.open(
      WarriorInfoCmd,
      new WarriorInfoContext(
        GameData.warriorData.getWarrior(id)!,
        GameData.featureData.getFeature(FeatureId.WARRIOR_STAR),
      ),
    );
const at = (name: string, place: string, ...taps: Step[]): Sample => ({
  switches: [[name, `22101 ${place}`]],
  open: tab(221),
  taps,
});
const firstSkill: Step = (game) => game.tap(game.all(AwakenSkillCell)[0]);

/** Holds a node, which then tells what it adds. */
const hold =
  (index: number): Step =>
  (game) => {
    const { x, y } = game.all(NodeView)[index].localToGlobal(new Point());
    pointer.down(x, y);
    return game.rest();
  };

export default {
  steps: at('星位', '4 5', 'activateBtn'),
  stepTip: at('星位', '4 5', hold(2)),
  sources: {
    setUp: ({ player }) => player.bag.take([{ id: STAR_SAND, num: player.bag.count(STAR_SAND) }]),
    open: tab(101),
    taps: ['activateBtn'],
  },
  major: { open: tab(101) },
  rise: at('星位', '4 10'),
  risen: at('星位', '4 10', 'upgradeBtn', 3000),
  top: { open: tab(212) },
  mayAwaken: at('星位', '10 10'),
  begun: { from: 'scene', taps: ['feature1004', 'warrior510', 'feature10040103', 'toAwaken', 1600] },
  gathering: at('覺醒進度', '0 10', 'awakenBtn', 640),
  fireTip: at('覺醒進度', '1 5', hold(7)),
  undone: at('覺醒進度', '1 5 2', '覺醒重置', '重置', 2400),
  fires: at('覺醒進度', '1 5', 'awakenUpBtn'),
  ring: { ...at('覺醒進度', '0 10'), heavy: true },
  staged: at('覺醒進度', '0 10', 'awakenBtn', 3600),
  skill: at('覺醒進度', '2 3 2', firstSkill),
  complete: at('覺醒進度', '2 10 5', 'awakenBtn', 3600, (game) => game.tapAt(360, 200), 2000),
  full: { open: tab(225) },
} satisfies Samples;
