import { Point, pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples, Step } from '../../../../test/sample';
import { antiqueNamed } from '../../../../world/features/devil/antiques';
import { ChatCmd } from '../../common/commands';
import { CollectionCmd, CollectionExpCmd } from '../commands';
import { CollectionInfoView } from './list/CollectionInfoView';

const tab = (featureId: number): Sample => ({
  open: () => CollectionCmd.start(GameData.featureData.getFeature(featureId)),
});
const card = (name: string) => `antique${antiqueNamed(name).id}`;
/** The antiques that lack most stand last. */
const toEnd: Step = async (game) => {
  game.all(CollectionInfoView)[0].listView.scrollTo(12);
  await game.rest();
};

/** Held down, the button tells what all antiques add. */
const pressTotals: Step = (game) => {
  const { x, y } = game.find('detailBtn').localToGlobal(new Point(20, 20));
  pointer.down(x, y);
};

export default {
  list: { open: CollectionCmd, heavy: true },
  totals: { open: CollectionCmd, taps: [pressTotals, 600] },
  foundAgain: {
    open: CollectionCmd,
    taps: [(game) => game.press('再得一件古董', `${antiqueNamed('青瓷盞').id}`), 500],
  },
  risen: { open: CollectionCmd, taps: [(game) => game.press('收藏等級升兩級'), 'expBtn'] },
  levels: { open: CollectionCmd, taps: ['expBtn'] },
  levelAward: { open: CollectionExpCmd, taps: ['領取', 1500] },
  held: { open: CollectionCmd, taps: [card('漆木奩')] },
  oneShort: { open: CollectionCmd, taps: [toEnd, card('鶴骨笛')] },
  top: { open: CollectionCmd, taps: [card('雲紋鼓')] },
  active: { open: CollectionCmd, taps: [card('青瓷盞')] },
  activated: { open: CollectionCmd, taps: [card('越窯壺'), 'repairBtn', 1500] },
  upgrade: { open: CollectionCmd, taps: [card('青瓷盞'), 'repairBtn'] },
  repaired: { open: CollectionCmd, taps: [card('青瓷盞'), 'repairBtn', 500, 'repairBtn', 500, 'returnBtn', 600] },
  bag: tab(1500103),
  recycled: { ...tab(1500103), taps: ['recycleBtn', '確定回收', 1500] },
  resolve: { ...tab(1500104), taps: ['color3'] },
  resolved: { ...tab(1500104), taps: ['color3', 'resolveBtn', 1200] },
  shown: { open: CollectionCmd, taps: [card('青瓷盞'), 'showItemBtn', () => ChatCmd.start()] },
} satisfies Samples;
