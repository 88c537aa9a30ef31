import { GridCell } from '@/component/grid/GridCell';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { DevilMirageCmd } from '../../commands';
import { DEVIL_STONES } from '../features';
import { GearRow } from '../GearRow';
import { BAG, FORGE, RESOLVE } from './features';

const [SECOND, THIRD] = [221, 223];
const tab = (featureId: number): Sample => ({
  open: () => DevilMirageCmd.start(new TabContext(GameData.featureData.getFeature(featureId))),
});
const chooseFirst: Step = (game) => game.tap(game.all(GridCell).find(({ dataSource }) => dataSource?.item)!);
const wearThirdsStone: Step = (game) =>
  game.tap(game.all(GearRow).find(({ dataSource }) => dataSource?.item.pos === THIRD)!.wearBtn);
/** A hero's slot. */
const slot = (warriorId: number, pos: number): Sample => ({
  open: () => {
    const { featureData, warriorData } = GameData;
    const data = warriorData.getWarrior(warriorId)!.getDevilStone(pos)!;
    DevilMirageCmd.start(new TabContext(featureData.getFeature(DEVIL_STONES), data));
  },
});

export default {
  major: tab(DEVIL_STONES),
  empty: { ...tab(DEVIL_STONES), taps: ['slot5'] },
  second: slot(SECOND, 4),
  upgraded: { ...slot(SECOND, 4), taps: ['upgradeBtn', 300] },
  replace: { ...slot(SECOND, 4), taps: ['replaceBtn'] },
  deployed: { ...slot(SECOND, 6), taps: ['equipBtn', wearThirdsStone] },
  bag: tab(BAG),
  fragment: { ...tab(BAG), taps: ['熾焰魄晶碎片'] },
  resolve: { ...tab(RESOLVE) },
  forge: tab(FORGE),
  forgeSelect: { switches: ['開啟深層幻境'], ...tab(FORGE), taps: ['selectBtn'] },
  forgeReady: { switches: ['開啟深層幻境'], ...tab(FORGE), taps: ['selectBtn', chooseFirst] },
  forged: { switches: ['開啟深層幻境'], ...tab(FORGE), taps: ['selectBtn', chooseFirst, 'forgeBtn', 800] },
  forgeClosed: { ...tab(FORGE), taps: ['selectBtn', chooseFirst, 'forgeBtn', 600] },
} satisfies Samples;
