import type { Samples, Step } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const open = () => FestivalCmd.start(501806);
const holiday = (...taps: Step[]) => ({ switches: [['開啟活動', '6006'] as [string, string]], open, taps });

export default {
  tasks: holiday(),
  choice: holiday('receiveBtn'),
  finish: holiday('receiveBtn', 'maskImg'),
  jade: holiday('receiveBtn', 'selectBtn'),
  double: holiday('receiveBtn', 'maskImg', 'selectBtn'),
  // Whoever closes the question has said neither yes nor no, and can be asked again.
  doubleAgain: holiday('receiveBtn', 'maskImg', 'selectBtn', 'closeBtn', 'selectBtn'),
  taken: holiday('receiveBtn', 'selectBtn', '確定'),
  nothingPassed: { ...holiday(), switches: [['開啟活動', '6006'], '輕鬆假日有無'] },
} satisfies Samples;
