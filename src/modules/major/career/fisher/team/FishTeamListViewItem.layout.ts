/*
 * Lays out one team's row. The join button and the state label lie at nearly the same place,
 * because only one of them is shown at a time.
 */
import { list, node, onPaper, skin, smallButton, title } from '@/component/layout';

/**
 * The width equals that of teamList.
 */
const [WIDTH, HEIGHT] = [624, 160];

export default node('View', { width: WIDTH, height: HEIGHT }, [
  skin('row', { x: 0, y: 0, width: WIDTH, height: HEIGHT }),
  title({ var: 'nameLabel', fontSize: 25, x: 22, y: 10, height: 36 }),
  list({ var: 'memberList', x: 20, y: 54, width: 360, height: 92, repeatY: 1, spaceX: 20, scroll: 'none' }),
  smallButton({ var: 'joinBtn', label: '加入', x: 488, y: 74 }),
  title({ var: 'stateLabel', text: '比拼中', fontSize: 26, color: onPaper.warn, x: 500, y: 80, height: 40 }),
]);
