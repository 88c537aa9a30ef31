import { node, onPaper, panel, title } from '@/component/layout';
import { FOOT, HEAD } from '../layoutParts';

export default node('View', { width: 720 }, [
  panel({ left: 14, right: 14, top: HEAD + 14, bottom: FOOT, ridge: true }),
  node('Box', { var: 'filterBox', x: 42, y: HEAD + 34 }),
  title({ text: '點擊靈蠱可鎖定或展示', fontSize: 22, color: onPaper.soft, right: 44, y: HEAD + 42, height: 40 }),
  node('Box', { var: 'gridBox', x: 32, width: 656, top: HEAD + 102, bottom: FOOT + 18 }),
]);
