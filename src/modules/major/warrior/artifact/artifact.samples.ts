import { GridCell } from '@/component/grid/GridCell';
import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { TabContext } from '@/model/meta/TabContext';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { ArtifactChildCmd } from '../../commands';
import { BAG, DEMONS, HANDBOOK, RESOLVE, WEARING } from './features';

const tab = (featureId: number): Sample => ({
  open: () => ArtifactChildCmd.start(new ArtifactContext(new TabContext(GameData.featureData.getFeature(featureId)))),
});
const pick =
  (name: string): Step =>
  (game) =>
    game.tap(game.all(GridCell).find(({ dataSource }) => (dataSource?.item as Item)?.template.name === name)!);

export default {
  worn: tab(WEARING),
  top: { ...tab(WEARING), taps: ['slot1403'] },
  dropped: { ...tab(WEARING), taps: ['slot1404'] },
  replace: { ...tab(WEARING), taps: ['replaceBtn'] },
  empty: { ...tab(WEARING), taps: ['slot1402'] },
  raised: { ...tab(WEARING), taps: ['upgradeBtn', 300] },
  handbook: tab(HANDBOOK),
  second: { ...tab(HANDBOOK), taps: ['suit2'] },
  activated: { ...tab(HANDBOOK), taps: ['activateBtn', 900] },
  stamped: { ...tab(HANDBOOK), taps: ['activateBtn', 1500, (game) => game.tapAt(360, 1240), 2500] },
  stamping: { ...tab(HANDBOOK), taps: ['activateBtn', 1500, (game) => game.tapAt(360, 1240), 500] },
  demons: tab(DEMONS),
  fallen: { switches: ['別人擊敗妖魔 (id)'], ...tab(DEMONS) },
  allFallen: {
    switches: [1, 2, 3, 4, 5, 6, 7, 8].map((id) => ['別人擊敗妖魔 (id)', String(id)]),
    ...tab(DEMONS),
    heavy: true,
  },
  force: { ...tab(DEMONS), taps: ['challengeBtn', 'stormBtn'] },
  buy: { ...tab(DEMONS), taps: ['addChallengeBtn'] },
  awards: { ...tab(DEMONS), taps: ['detailBtn'] },
  path: { ...tab(HANDBOOK), taps: ['pathBtn'] },
  challenge: { switches: ['別人擊敗妖魔 (id)', '妖魔復活 (id)'], ...tab(DEMONS), taps: ['challengeBtn'] },
  bag: tab(BAG),
  resolve: { ...tab(RESOLVE), taps: [pick('聽濤佩')] },
} satisfies Samples;
