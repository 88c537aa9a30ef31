/*
 * Lays out one row of results. Both buttons share one spot, because a row offers either saving or
 * choosing, not both.
 */
import { node, row, smallButton, title } from '@/component/layout';

const action = { x: 494, y: 122 };

export default node('View', { width: 624, height: 254 }, [
  row({ var: 'bg', x: 0, y: 0, width: 624, height: 254 }),
  title({ var: 'titleLabel', x: 20, y: 10, height: 40 }),
  node('Sprite', { var: 'cellBox', x: 18, y: 54 }),
  smallButton({ var: 'replaceBtn', ...action }),
  smallButton({ var: 'selectBtn', label: '選擇', ...action }),
]);
