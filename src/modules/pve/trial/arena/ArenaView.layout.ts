import {
  backButton,
  barButton,
  bottomBar,
  label,
  list,
  node,
  onPaper,
  panel,
  skin,
  titleBar,
} from '@/component/layout';
import { ladderEntries, ladderRow } from './layoutParts';

const SHEET = 620;
const FOOT = 106;

export default node('View', { width: 720 }, [
  skin('page', { var: 'bg', width: 720, top: 0, bottom: 0 }),
  node('Image', { skin: 'ui/bg/arena_yard.jpg', width: 720, height: 800, bottom: SHEET + FOOT - 16 }),
  node('Box', { var: 'top3View', left: 0, right: 0, height: 152, bottom: SHEET + FOOT + 4 }),
  node('Box', { left: 0, right: 0, height: SHEET, bottom: FOOT }, [
    panel({ left: 8, right: 8, top: 0, bottom: 8, ridge: false }),
    ...ladderRow,
    list({ var: 'playerList', x: 26, y: 90, width: 668, height: 476, spaceY: 8, margin: '2,2,2,2' }),
    label({ text: '獎勵每天20點經信箱發放', fontSize: 20, color: onPaper.soft, centerX: 0, y: 566, height: 32 }),
  ]),
  titleBar({ title: '競技場', mark: '武' }),
  bottomBar([
    backButton(),
    barButton({ var: 'areaArenaBtn', skin: 'ui/arena/entry_swords.png', label: '跨服競技', right: 404 }),
    ...ladderEntries,
  ]),
]);
