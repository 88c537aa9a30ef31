import { GridCell } from '@/component/grid/GridCell';
import { FeatureId } from '@/conf/feature/FeatureId';
import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { TabContext } from '@/model/meta/TabContext';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { ArtifactChildCmd } from '../../commands';
import { BAG, RESOLVE } from './features';

const tab = (featureId: number): Sample => ({
  open: () => ArtifactChildCmd.start(new ArtifactContext(new TabContext(GameData.featureData.getFeature(featureId)))),
});
const pick =
  (name: string): Step =>
  (game) =>
    game.tap(game.all(GridCell).find(({ dataSource }) => (dataSource?.item as Item)?.template.name === name)!);

export default {
  worn: tab(FeatureId.ARTIFACT_WEARING),
  top: { ...tab(FeatureId.ARTIFACT_WEARING), taps: ['slot1403'] },
  dropped: { ...tab(FeatureId.ARTIFACT_WEARING), taps: ['slot1404'] },
  replace: { ...tab(FeatureId.ARTIFACT_WEARING), taps: ['replaceBtn'] },
  empty: { ...tab(FeatureId.ARTIFACT_WEARING), taps: ['slot1402'] },
  raised: { ...tab(FeatureId.ARTIFACT_WEARING), taps: ['upgradeBtn', 300] },
  handbook: tab(FeatureId.ARTIFACT_HANDBOOK),
  second: { ...tab(FeatureId.ARTIFACT_HANDBOOK), taps: ['suit2'] },
  activated: { ...tab(FeatureId.ARTIFACT_HANDBOOK), taps: ['activateBtn', 900] },
  stamped: { ...tab(FeatureId.ARTIFACT_HANDBOOK), taps: ['activateBtn', 1500, (game) => game.tapAt(360, 1240), 2500] },
  stamping: { ...tab(FeatureId.ARTIFACT_HANDBOOK), taps: ['activateBtn', 1500, (game) => game.tapAt(360, 1240), 500] },
  demons: tab(FeatureId.DEMONS),
  fallen: { switches: ['別人擊敗妖魔 (id)'], ...tab(FeatureId.DEMONS) },
  allFallen: {
    switches: [1, 2, 3, 4, 5, 6, 7, 8].map((id) => ['別人擊敗妖魔 (id)', String(id)]),
    ...tab(FeatureId.DEMONS),
    heavy: true,
  },
  force: { ...tab(FeatureId.DEMONS), taps: ['challengeBtn', 'stormBtn'] },
  buy: { ...tab(FeatureId.DEMONS), taps: ['addChallengeBtn'] },
  awards: { ...tab(FeatureId.DEMONS), taps: ['detailBtn'] },
  path: { ...tab(FeatureId.ARTIFACT_HANDBOOK), taps: ['pathBtn'] },
  challenge: { switches: ['別人擊敗妖魔 (id)', '妖魔復活 (id)'], ...tab(FeatureId.DEMONS), taps: ['challengeBtn'] },
  bag: tab(BAG),
  resolve: { ...tab(RESOLVE), taps: [pick('聽濤佩')] },
} satisfies Samples;
