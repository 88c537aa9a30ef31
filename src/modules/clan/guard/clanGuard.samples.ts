import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { ClanGuardCmd, ClanGuardPathCmd } from '../commands';
import { GuardView } from '../GuardView';
import { ClanGuardSwapResultView } from './ClanGuardSwapResultView';

const [SHOW, SWAP] = [70010402, 70010405];
const open = (id: number) => () => ClanGuardCmd.start(GameData.featureData.getFeature(id));
const cell = (index: number) => (game: Game) => game.tap(game.all(GuardView)[index]);

export default {
  feed: { open: open(FeatureId.CLAN_GUARD_FEED), taps: ['投餵'] },
  records: { open: open(FeatureId.CLAN_GUARD_FEED), taps: [(game) => game.press('盟友餵養')] },
  show: { open: open(SHOW) },
  member: { switches: [['仙盟職位 (1-4)', '1']], open: open(SHOW) },
  shown: { open: open(SHOW), taps: [cell(0), 1500] },
  unsaved: { open: open(SHOW), taps: [cell(0), 900, 'backBtn'] },
  star: { open: open(FeatureId.CLAN_GUARD_STAR) },
  raised: { open: open(FeatureId.CLAN_GUARD_STAR), taps: ['升 星', 600] },
  path: { open: () => ClanGuardPathCmd.start(2) },
  swap: { open: open(SWAP), taps: [cell(0), cell(2)] },
  swapped: {
    open: open(SWAP),
    taps: [
      cell(0),
      cell(2),
      '經驗轉換',
      'yesBtn',
      (game) => game.until(() => game.all(ClanGuardSwapResultView).length > 0),
      1500,
    ],
  },
  auto: {
    open: open(SHOW),
    taps: [cell(0), '保存', (game) => game.tap(`feature${FeatureId.CLAN_GUARD_FEED}`), '自動投餵'],
    heavy: () => {},
  },
} satisfies Samples;
