import {
  backButton,
  barButton,
  bottomBar,
  iconButton,
  label,
  list,
  node,
  onPaper,
  panel,
  rowHead,
  skin,
  smallButton,
  titleBar,
} from '@/component/layout';

const SHEET = 620;
const FOOT = 106;

export default node('View', { width: 720 }, [
  skin('page', { var: 'bg', width: 720, top: 0, bottom: 0 }),
  node('Image', { skin: 'ui/bg/arena_yard.jpg', width: 720, height: 800, bottom: SHEET + FOOT - 16 }),
  node('Box', { var: 'top3View', left: 0, right: 0, height: 152, bottom: SHEET + FOOT + 4 }),
  node('Box', { left: 0, right: 0, height: SHEET, bottom: FOOT }, [
    panel({ left: 8, right: 8, top: 0, bottom: 8, ridge: false }),
    rowHead({ x: 28, y: 20, width: 664, height: 64 }),
    node('Box', { var: 'rankBox', x: 46, y: 20, width: 236, height: 64 }),
    smallButton({ var: 'refreshBtn', label: '換一批', kind: 'secondary', width: 112, height: 46, y: 28 }),
    node('Sprite', { var: 'cdBox', y: 35 }),
    iconButton('plus', { var: 'addBtn', x: 636, y: 31, width: 42, height: 42 }),
    list({ var: 'playerList', x: 26, y: 90, width: 668, height: 476, spaceY: 8, margin: '2,2,2,2' }),
    label({ text: '獎勵每天20點經信箱發放', fontSize: 20, color: onPaper.soft, centerX: 0, y: 566, height: 32 }),
  ]),
  titleBar({ title: '競技場', mark: '武' }),
  bottomBar([
    backButton(),
    barButton({ var: 'areaArenaBtn', skin: 'ui/arena/entry_swords.png', label: '跨服競技', right: 404 }),
    barButton({ var: 'recordBtn', skin: 'ui/arena/entry_scroll.png', label: '戰報', right: 276 }),
    barButton({ var: 'shopBtn', skin: 'ui/arena/entry_pouch.png', label: '商店', right: 148 }),
    barButton({ var: 'awardPreviewBtn', skin: 'ui/arena/entry_chest.png', label: '獎勵預覽', right: 20 }),
  ]),
]);
