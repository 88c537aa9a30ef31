import { Applications } from '../../../test/components/ranks';
import { GrowthResult, RunSummary, showPopup } from '../../../test/components/results';
import type { Sample, Samples } from '../../../test/sample';
import { StartCountDown } from './StartCountDown';

/** A sample rests so long after it has opened. */
const REST_MS = 660;

/** Seen so many ms after its beginning. */
const at = (ms: number, begin: Extract<Sample['open'], (game: never) => unknown>): Sample => ({
  open: (game) => game.app.timerOnce(REST_MS, null, begin, [game]),
  taps: [ms],
});

const panel = () => showPopup(new GrowthResult());
const card = () => showPopup(new GrowthResult({ frame: 'card', title: '回收獲得' }));
const stage = () => showPopup(new GrowthResult({ frame: 'stage', title: '沈青梧', quality: 3 }));
const staged = () => showPopup(new RunSummary({ count: true }));

export default {
  panelComing: at(520, panel),
  panel: at(2000, panel),
  cardComing: at(640, card),
  card: at(2000, card),
  stageComing: at(180, stage),
  stage: at(2000, stage),
  stagedComing: { ...at(700, staged), allow: { textOffStage: 'the title is still sliding in' } },
  staged: at(2600, staged),
  start: at(1400, ({ app }) => app.topLayer.addChild(new StartCountDown()).pos(360, 540).start(null)),
  people: { open: () => showPopup(new Applications()) },
  nobody: { open: () => showPopup(new Applications(true)) },
} satisfies Samples;
