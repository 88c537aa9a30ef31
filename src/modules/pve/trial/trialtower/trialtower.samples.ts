import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../test/sample';
import { TowerPointAwardCmd, TowerPointDailyAwardCmd, TowerPointInfoCmd, TrialPointCmd } from '../../commands';

const openTower = () => TrialPointCmd.start(GameData.featureData.getFeature(FeatureId.TRIAL_TOWER));
/** The player stands before that floor, counted from the first of all levels. */
const before = (floor: number): Sample => ({ switches: [['試煉塔', String(floor)]], open: openTower });

export default {
  levelEnd: { from: 'scene', taps: ['試煉', '試煉之地', '試煉塔'] },
  firstFloor: before(1),
  column: { ...before(24), heavy: true },
  locked: before(37),
  notice: {
    open() {
      Object.assign(GameData.trialData.getTrialTower(101)!, { currentPointId: 36, lastLevel: 3 });
      openTower();
    },
    allow: { midnight: 'the way on was told the first time' },
  },
  info: { switches: [['試煉塔', '27']], open: () => TowerPointInfoCmd.start(27) },
  infoPassed: { open: () => TowerPointInfoCmd.start(12) },
  infoNobody: { open: () => TowerPointInfoCmd.start(40) },
  awards: { open: TowerPointAwardCmd },
  produce: { open: TowerPointDailyAwardCmd },
  produceTaken: { open: TowerPointDailyAwardCmd, taps: ['yesBtn', (game) => game.tapAt(20, 400)] },
} satisfies Samples;
