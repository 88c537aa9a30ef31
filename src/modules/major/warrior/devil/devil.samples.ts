import { GridCell } from '@/component/grid/GridCell';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Point, pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { TabContext } from '@/model/meta/TabContext';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { DevilMirageCmd } from '../../commands';
import { GearRow } from '../GearRow';
import { DevilChainBadge } from './DevilChainBadge';
import { RESOLVE } from './features';

const [SECOND, THIRD] = [221, 223];
const tab = (featureId: number): Sample => ({
  open: () => DevilMirageCmd.start(new TabContext(GameData.featureData.getFeature(featureId))),
});
const pick =
  (name: string): Step =>
  (game) =>
    game.tap(game.all(GridCell).find(({ dataSource }) => (dataSource?.item as Item)?.template.name === name)!);
const chooseFirst = pick('熾焰魄晶');
const wearThirdsStone: Step = (game) =>
  game.tap(game.all(GearRow).find(({ dataSource }) => dataSource?.item.pos === THIRD)!.wearBtn);
/** Held down, the badge tells what the hero wears. */
const pressBadge: Step = (game) => {
  const { x, y } = game.all(DevilChainBadge)[0].localToGlobal(new Point(56, 56));
  pointer.down(x, y);
};
const giveTrueStone = (game: Game) => game.player.bag.give([{ id: 90100104, num: 1 }], true);
/** A hero's slot. */
const slot = (warriorId: number, pos: number): Sample => ({
  open: () => {
    const { featureData, warriorData } = GameData;
    const data = warriorData.getWarrior(warriorId)!.gear.getDevilStone(pos)!;
    DevilMirageCmd.start(new TabContext(featureData.getFeature(FeatureId.DEVIL_STONE_EQUIP), data));
  },
});

export default {
  major: tab(FeatureId.DEVIL_STONE_EQUIP),
  empty: { ...tab(FeatureId.DEVIL_STONE_EQUIP), taps: ['slot5'] },
  second: slot(SECOND, 4),
  chain: { ...slot(SECOND, 4), taps: [pressBadge, 600] },
  upgraded: { ...slot(SECOND, 4), taps: ['upgradeBtn', 300] },
  replace: { ...slot(SECOND, 4), taps: ['replaceBtn'] },
  deployed: { ...slot(SECOND, 6), taps: ['equipBtn', wearThirdsStone] },
  bag: tab(FeatureId.DEVIL_STONE_BAG),
  fragment: { ...tab(FeatureId.DEVIL_STONE_BAG), taps: ['熾焰魄晶碎片'] },
  path: { ...tab(FeatureId.DEVIL_STONE_BAG), taps: ['addBtn', '前往'] },
  used: { ...tab(FeatureId.DEVIL_STONE_BAG), taps: [pick('熾焰魄晶'), 'useBtn'] },
  stone: { ...tab(FeatureId.DEVIL_STONE_BAG), taps: ['熾焰魄晶'] },
  resolve: { ...tab(RESOLVE), taps: [pick('幽藍魄晶'), pick('紫電魄晶')] },
  resolveHigh: { setUp: giveTrueStone, ...tab(RESOLVE), taps: [pick('真·熾焰魄晶')] },
  forge: tab(FeatureId.DEVIL_STONE_FORGE),
  forgeSelect: { switches: ['開啟深層幻境'], ...tab(FeatureId.DEVIL_STONE_FORGE), taps: ['selectBtn'] },
  forgeReady: { switches: ['開啟深層幻境'], ...tab(FeatureId.DEVIL_STONE_FORGE), taps: ['selectBtn', chooseFirst] },
  forged: {
    switches: ['開啟深層幻境'],
    ...tab(FeatureId.DEVIL_STONE_FORGE),
    taps: ['selectBtn', chooseFirst, 'forgeBtn', 800],
  },
  forgeClosed: { ...tab(FeatureId.DEVIL_STONE_FORGE), taps: ['selectBtn', chooseFirst, 'forgeBtn', 600] },
} satisfies Samples;
