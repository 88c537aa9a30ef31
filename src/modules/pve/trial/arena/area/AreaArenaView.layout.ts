import { backButton, barButton, bottomBar, node, panel, smallButton, titleBar } from '@/component/layout';
import { ladderEntries, ladderRow } from '../layoutParts';

const SHEET = 240;
const FOOT = 106;

const line = <const Var extends string>(name: Var, y: number, width = 636) =>
  node('Box', { var: name, x: 42, y, width, height: 36 });

export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/area_arena.jpg', width: 720, height: 1580, centerY: 0 }),
  node('Image', { var: 'cloud1', skin: 'ui/bg/trial_cloud_1.png', x: 60, top: 240, alpha: 0.3 }),
  node('Image', { var: 'cloud2', skin: 'ui/bg/trial_cloud_2.png', x: 420, bottom: 470, alpha: 0.4 }),
  node('Box', { var: 'playerListView', left: 0, right: 0, top: 84, bottom: SHEET + FOOT }),
  node('Box', { left: 0, right: 0, height: SHEET, bottom: FOOT }, [
    panel({ left: 8, right: 8, top: 0, bottom: 8, ridge: false }),
    ...ladderRow,
    line('fcBox', 101, 460),
    line('conditionBox', 143),
    line('timeBox', 179),
    smallButton({ var: 'formationBtn', label: '防守陣容', width: 142, x: 550, y: 94 }),
    smallButton({ var: 'arenaAwardBtn', label: '本服獎勵', kind: 'secondary', width: 142, x: 550, y: 156 }),
  ]),
  titleBar({ title: '跨服競技', mark: '群' }),
  bottomBar([
    backButton(),
    barButton({ var: 'rankBtn', skin: 'ui/arena/entry_podium.png', label: '排行榜', right: 404 }),
    ...ladderEntries,
  ]),
]);
