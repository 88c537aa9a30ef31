import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { Point, pointer, type Sprite } from '@/engine';
import { ElfContext } from '@/model/meta/elf/ElfContext';
import { GameData } from '@/model/meta/GameData';
import { ItemUseService } from '@/model/service/common/item/ItemUseService';
import type { Game } from '../../../../test/play';
import type { Sample, Samples, Step } from '../../../../test/sample';
import { ElfChangePositionCmd, ElfCmd } from '../commands';
import { ElfAwakenFireItemView } from './starup/ElfAwakenFireItemView';

const RESOLVE = 1900104;
const [BADGER, FOX, SPARROW] = [110100002, 110100003, 110100004];
const FOREST_MAP = 130100001;

/** A tab, with the first spirit of a kind that stands on that position, or on none. */
const tab = (featureId: number, templateId = 0, pos = 0): Sample => ({
  open: () => {
    const elf = GameData.elfData.getElfList().find((one) => one.templateId === templateId && one.pos === pos);
    ElfCmd.start(new ElfContext(featureId, elf));
  },
});

/** Leaves the finger on something that tells about itself. */
const hold =
  (find: (game: Game) => Sprite): Step =>
  (game) => {
    const { x, y } = find(game).localToGlobal(new Point(12, 12));
    pointer.down(x, y);
  };

const egg = (id: number, ...taps: Step[]): Sample => ({
  switches: [['下一枚靈卵', String(id)]],
  open: () => Facade.getService(ItemUseService).useItem(GameData.itemData.getDefaultItem(FOREST_MAP), 1),
  taps: [(game) => game.waitFor('heavyBtn'), ...taps],
});

const order = () => {
  GameData.elfData.formationOpen = true;
  ElfChangePositionCmd.start();
};
const finishTracking: Step = (game) => game.press('完成尋蹤任務');
const unlock: Step = (game) => game.press('完成高級尋蹤的條件');

export default {
  formation: { open: ElfCmd },
  revel: { switches: [['開啟活動', '3014']], open: ElfCmd },
  replace: { open: ElfCmd, taps: ['elfPosition4'] },
  order: { open: order },
  field: { ...tab(FeatureId.ELF_UPGRADE), taps: ['replaceBtn'] },

  upgrade: tab(FeatureId.ELF_UPGRADE, FOX, 3),
  lastLevel: { ...tab(FeatureId.ELF_UPGRADE), taps: [hold((game) => game.find('attTip'))] },
  wave: { ...tab(FeatureId.ELF_UPGRADE, BADGER, 2), taps: ['upgradeBtn', hold((game) => game.find('attackBg'))] },
  reset: { ...tab(FeatureId.ELF_UPGRADE, FOX, 3), taps: ['resetBtn'] },

  stars: { ...tab(FeatureId.ELF_STAR_UP, SPARROW), taps: [hold((game) => game.find('attTip'))] },
  raisedSpare: { ...tab(FeatureId.ELF_STAR_UP, BADGER, 2), taps: ['升 星'] },
  beforeAwakening: tab(FeatureId.ELF_STAR_UP, FOX),
  ring: { ...tab(FeatureId.ELF_STAR_UP, FOX, 3), taps: [hold((game) => game.all(ElfAwakenFireItemView)[5])] },
  breakThrough: { ...tab(FeatureId.ELF_STAR_UP, FOX, 3), taps: ['激 活', '突 破', (game) => game.waitFor('okBtn')] },
  resolve: { ...tab(RESOLVE), taps: ['color3'] },

  album: tab(FeatureId.ELF_ALBUM),
  kind: { ...tab(FeatureId.ELF_ALBUM), taps: ['霽山鹿'] },

  tracking: tab(FeatureId.ELF_TREASURE),
  holiday: { ...tab(FeatureId.ELF_TREASURE), switches: [['開啟活動', '6006']], taps: ['開始任務'] },
  noCounts: {
    ...tab(FeatureId.ELF_TREASURE),
    setUp: ({ player }) => player.counter(CounterId.ELF_TREASURE_HUNTS).spend(3),
  },
  cards: { taps: [finishTracking, (game) => game.waitFor('card0')] },
  turnedCard: { taps: [finishTracking, 'card1', 1000] },
  unlockQuests: { ...tab(FeatureId.ELF_TREASURE), taps: ['treasureLevelBtn'] },
  unlocked: { ...tab(FeatureId.ELF_TREASURE), taps: [unlock, (game) => game.waitFor('confirmBtn')] },
  advanced: { ...tab(FeatureId.ELF_TREASURE), taps: [unlock, 'confirmBtn', '升級靈蹤', 'closeBtn', 5000] },

  egg: egg(7),
  hatched: { ...egg(8, 'heavyBtn', 1500, 1000), allow: { leftBehind: 'the horn of a rare find runs after the egg' } },
  eggOfGoods: egg(21, 'gentleBtn', 1500, 1000),
} satisfies Samples;
