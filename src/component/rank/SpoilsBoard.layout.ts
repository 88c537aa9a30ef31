import { board, label, node, onDark } from '@/component/layout';

const row = { x: 32, width: 656 };
const hint = { x: 32, width: 250, height: 84 };
const awards = { x: 292, width: 396, height: 84 };

export default node('View', { width: 720, height: 296 }, [
  board({ left: 8, right: 8, top: 0, bottom: 4 }),
  node('Box', { var: 'hurtBox', ...row, y: 14, height: 34 }),
  node('Box', { var: 'hurtHint', ...hint, y: 52 }),
  node('Box', { var: 'hurtAwards', ...awards, y: 52 }),
  node('Box', { var: 'rankLine', ...row, y: 148, height: 34 }),
  label({ text: '（每日0點結算）', fontSize: 20, color: onDark.soft, right: 32, y: 148, height: 34 }),
  node('Box', { var: 'rankHint', ...hint, y: 186 }),
  node('Box', { var: 'rankAwards', ...awards, y: 186 }),
]);
