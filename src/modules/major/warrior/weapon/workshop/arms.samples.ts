import { GridCell } from '@/component/grid/GridCell';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples, Step } from '../../../../../../test/sample';
import { armOf } from '../../../../../../world/features/weapon/arms';
import { ownWeapons } from '../../../../../../world/features/weapon/weapons';
import { WarriorWeaponBaseCmd, WarriorWeaponStarUpCmd } from '../../../commands';
import { WEAPON_BAG, WEAPON_RESOLVE } from '../features';

const tab = (id: number): Sample => ({ open: (game) => game.open(WarriorWeaponBaseCmd, id as never) });
const takeAll: Sample['setUp'] = ({ player }) =>
  player.bag.takeItems(ownWeapons(player).map(({ id }) => ({ id, num: 1 })));
const weaponOf = (warriorId: number) => GameData.warriorData.getWarrior(warriorId)!.gear.weaponItem!;
const raise = (warriorId: number): Sample => ({
  open: (game) => game.open(WarriorWeaponStarUpCmd, weaponOf(warriorId)),
});
const cell =
  (name: string): Step =>
  (game) =>
    game.tap(game.all(GridCell).find(({ dataSource }) => (dataSource?.item as any)?.templateId === armOf(name))!);

export default {
  bag: tab(WEAPON_BAG),
  info: { ...tab(WEAPON_BAG), taps: [cell('潑墨筆')] },
  emptyBag: { ...tab(WEAPON_BAG), setUp: takeAll },
  fullBag: { ...tab(WEAPON_BAG), switches: ['神兵囊裝滿'], heavy: true },

  star: raise(221),
  quality: raise(101),
  top: raise(223),
  same: { ...raise(101), taps: ['青竹劍'] },
  common: { ...raise(221), taps: ['升星', '一鍵選擇'] },
  starred: { ...raise(221), taps: ['升星', '一鍵選擇', '確定', '升星', 900] },
  risen: {
    ...raise(101),
    taps: ['提升品質', '一鍵選擇', '確定', '提升品質', '一鍵選擇', '確定', '提升品質', 4000],
  },

  resolve: tab(WEAPON_RESOLVE),
  returns: { ...tab(WEAPON_RESOLVE), taps: [cell('潑墨筆')] },
  nothing: { ...tab(WEAPON_RESOLVE), setUp: takeAll },

  handbook: { ...tab(FeatureId.WEAPON_HANDBOOK), heavy: true },
  entry: { ...tab(FeatureId.WEAPON_HANDBOOK), taps: ['七星杖'] },
  unknown: { ...tab(FeatureId.WEAPON_HANDBOOK), taps: ['焚城刀'] },
} satisfies Samples;
