import { Applications } from '../../../test/components/ranks';
import { GrowthResult, RunSummary, showPopup } from '../../../test/components/results';
import type { Sample, Samples } from '../../../test/sample';
import { StartCountDown } from './StartCountDown';

/** Seen so many ms after its beginning. */
const at = (ms: number, open: Sample['open']): Sample => ({ open, taps: [ms] });

const panel = () => showPopup(new GrowthResult());
const card = () => showPopup(new GrowthResult({ frame: 'card', title: '回收獲得' }));
const stage = () => showPopup(new GrowthResult({ frame: 'stage', title: '沈青梧', quality: 3 }));
const staged = () => showPopup(new RunSummary({ count: true }));

export default {
  panelComing: { ...at(520, panel), allow: { textOffStage: 'the lines are still sliding in' } },
  panel: at(2000, panel),
  cardComing: { ...at(640, card), allow: { textOffStage: 'the lines are still sliding in' } },
  card: at(2000, card),
  stageComing: at(180, stage),
  stage: at(2000, stage),
  stagedComing: { ...at(700, staged), allow: { textOffStage: 'the lines are still sliding in' } },
  staged: at(2600, staged),
  start: at(1400, ({ app }) => app.topLayer.addChild(new StartCountDown()).pos(360, 540).start(null)),
  people: { open: () => showPopup(new Applications()), allow: { midnight: 'an invitation rests for a minute' } },
  nobody: { open: () => showPopup(new Applications(true)) },
} satisfies Samples;
