import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { CircleTreasureContext } from '@/model/meta/circle/CircleTreasureData';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { enterScene, sceneOf, tapGround } from '../../../../../test/sluice';
import { CircleActivityCmd, CircleTreasureExploreCmd, CircleTreasureResultCmd } from '../../commands';

const open = () => CircleActivityCmd.start(GameData.featureData.getFeature(FeatureId.TREASURE_HUNT));
const withFinds = () => {
  const finds = [1, 9, 2, 17, 10].map((treasureId) => ({ treasureId, pickTime: DateUtil.now() }));
  GameData.circleTreasureData.setData({ recordList: finds });
  open();
};
const compass = () => {
  const treasure = GameConfig.getCircleTreasureTemplate(1)!;
  CircleTreasureExploreCmd.start(new CircleTreasureContext(treasure, 50, { x: 400, y: 900 }));
};
const mound = () => CircleTreasureResultCmd.start(2);

/** The hero stands at a treasure, and may dig. */
async function atTreasure(game: Game) {
  await enterScene(game, 1001);
  const [{ pointX: x, pointY: y }] = GameData.circleTreasureData.getAvailableTreasures(1001);
  GameData.circleTreasureData.openUseAlert = true;
  Facade.notify('CIRCLE_TREASURE_SHOW');
  sceneOf(game).standParty({ x: x + 60, y });
  await tapGround(game, x + 20, y);
}

const allow = { leftBehind: 'the scene that was entered stays' };

export default {
  hunt: { open },
  found: { open: withFinds },
  dig: { from: 'scene', open: atTreasure, allow },
  digsUp: { from: 'scene', open: atTreasure, taps: ['offerBtn', 500], allow },
  compass: { open: compass, taps: [900] },
  mound: { open: mound },
  digging: { open: mound, taps: ['heavyBtn', 400] },
  gentle: { open: mound, taps: ['gentleBtn', 400] },
  revealed: { open: mound, taps: ['gentleBtn', 4000] },
} satisfies Samples;
