/*
 * Sets up named states of the achievement screens for the tests. An entry may turn on switches
 * first, then opens a command or starts from the scene, and then works through its taps in order.
 * A tap is the name of a node, a number, or a function that is handed the game.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { Point, pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import type { Samples } from '../../../../test/sample';
import { AchieveCmd, AchieveLimitInfoCmd, AchieveQuestsCmd } from '../commands';

const [GROWTH, TRAVEL, WAR] = [180010101, 180010102, 180010103];
const LIMITED = [18050101, 18050201, 18050301];

/**
 * Gives back a function, so the feature is looked up when the sample opens and not while this
 * module loads, when the game data may still be empty.
 */
const tab = (id: number) => () => AchieveQuestsCmd.start(new TabContext(GameData.featureData.getFeature(id)));

/**
 * In hubWithoutLimited the switches let all three limited achievements end after ten seconds, so
 * the world is moved on by 11 000 to get past that end.
 */
export default {
  hub: { from: 'scene', taps: ['feature18001'], heavy: true },
  hubWithoutLimited: {
    switches: LIMITED.map((id): [string, string] => ['限時成就十秒後結束', `${id}`]),
    open: AchieveCmd,
    taps: [({ world }) => world.advance(11_000), 2000],
  },
  levelAwards: { open: AchieveCmd, taps: ['awardBtn'] },
  daily: {
    switches: [
      ['達成任務', '71000030'],
      ['活躍增加', '60'],
    ],
    open: tab(FeatureId.DAILY_QUESTS),
  },
  secondPage: {
    switches: [['活躍增加', '110']],
    open: tab(FeatureId.DAILY_QUESTS),
    taps: ['stop25', (game) => game.tapAt(360, 1240)],
  },
  weekly: { open: tab(FeatureId.WEEKLY_QUESTS) },
  growth: { open: tab(GROWTH) },
  record: {
    open: tab(GROWTH),
    taps: [
      1000,
      (game) => {
        // The point 18, 18 is inside the node and is turned into stage coordinates for the
        // pointer. No release follows, so the press is still held when the sample ends.
        const { x, y } = game.find('recordSp').localToGlobal(new Point(18, 18));
        pointer.down(x, y);
      },
    ],
  },
  travel: { open: tab(TRAVEL) },
  war: { open: tab(WAR) },
  hidden: { open: tab(FeatureId.HIDDEN_ACHIEVEMENTS) },
  hiddenAwards: { switches: ['跨服成就獎勵達成'], open: tab(FeatureId.HIDDEN_ACHIEVEMENTS), taps: ['hideAwardBg'] },
  allTaken: {
    switches: [18040101, 18040201, 18040601].map((id): [string, string] => ['達成成就', `${id}`]),
    open: tab(FeatureId.HIDDEN_ACHIEVEMENTS),
    taps: ['hideAwardBg', 'receiveAllBtn', (game) => game.tapAt(360, 1240), 'backBtn'],
  },
  limitedDue: { open: () => AchieveLimitInfoCmd.start(LIMITED[1]) },
  limitedOpen: { open: () => AchieveLimitInfoCmd.start(LIMITED[0]) },
  limitedWithWay: { open: () => AchieveLimitInfoCmd.start(LIMITED[2]) },
} satisfies Samples;
