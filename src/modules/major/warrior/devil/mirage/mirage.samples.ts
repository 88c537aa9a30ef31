import { CounterId } from '@/conf/profile/CounterId';
import { Point, pointer } from '@/engine';
import type { Game } from '../../../../../../test/play';
import type { Samples, Step } from '../../../../../../test/sample';
import { DevilMirageCmd } from '../../../commands';
import { DevilMirageItemView } from './DevilMirageItemView';
import { DevilMirageView } from './DevilMirageView';

/** The windows of the lowest floor were made first. */
const explore: Step = (game) => game.tap(game.all(DevilMirageItemView)[0]);
const exploreTop: Step = (game) => game.tap(game.all(DevilMirageItemView).at(-1)!);
const takeAwards =
  (count: number) =>
  ({ player }: Game) => {
    for (let i = 0; i < count; i++) player.counter(CounterId.DEVIL_MIRAGE_AWARD).countBuy();
  };
const fillStrip = (game: Game) => {
  const [view] = game.all(DevilMirageView);
  if (view.autoBtn.label === '自動探索') view.autoBtn.event('click');
};

/** A press tells what the deeper mirage is for. */
const pressTip: Step = (game) => {
  const { x, y } = game.find('tipBtn').localToGlobal(new Point(40, 40));
  pointer.down(x, y);
};

export default {
  tower: { open: DevilMirageCmd, heavy: fillStrip },
  found: { open: DevilMirageCmd, taps: [explore, 380] },
  climbing: { open: DevilMirageCmd, taps: ['autoBtn', 6000] },
  locked: { open: DevilMirageCmd, taps: ['深層幻境'] },
  jump: { open: DevilMirageCmd, taps: ['activeBtn', 900] },
  top: { switches: ['登上幻境頂層'], open: DevilMirageCmd, taps: ['autoBtn', 500] },
  fallen: { switches: ['登上幻境頂層'], open: DevilMirageCmd, taps: [exploreTop, 380] },
  welcomed: { switches: ['開啟深層幻境'], open: DevilMirageCmd, taps: ['okBtn', 900] },
  deepOpen: { switches: ['開啟深層幻境'], open: DevilMirageCmd },
  deep: { switches: ['開啟深層幻境'], open: DevilMirageCmd, taps: ['okBtn', '深層幻境'] },
  about: { switches: ['開啟深層幻境'], open: DevilMirageCmd, taps: ['okBtn', '深層幻境', pressTip, 600] },
  fullStrip: { open: DevilMirageCmd, taps: ['autoBtn', 9000] },
  spent: { setUp: takeAwards(6), open: DevilMirageCmd, taps: ['awardBtn'] },
  xian: { switches: ['開啟仙淵幻境'], open: DevilMirageCmd, taps: ['okBtn', 'okBtn', '仙淵幻境'] },
  award: { open: DevilMirageCmd, taps: ['awardBtn'] },
  buy: { setUp: takeAwards(1), open: DevilMirageCmd, taps: ['awardBtn'] },
} satisfies Samples;
