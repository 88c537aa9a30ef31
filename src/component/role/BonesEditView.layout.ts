import { iconButton, input, node, smallButton, veil } from '@/component/layout';

/** The player never sees it: who draws the figures sets their places with it. */
export default node('View', { width: 640, height: 130 }, [
  veil({ x: 0, y: 0, width: 640, height: 130 }),
  input({ var: 'offsetInput', x: 16, y: 12, width: 180, prompt: 'x,y' }),
  input({ var: 'scaleInput', x: 206, y: 12, width: 120, prompt: '%' }),
  input({ var: 'hitInput', x: 336, y: 12, width: 220, prompt: 'x,y,w,h' }),
  smallButton({ var: 'updateBtn', label: '更新', x: 16, y: 70 }),
  smallButton({ var: 'compareBtn', label: '比對', kind: 'secondary', x: 142, y: 70 }),
  smallButton({ var: 'syncBtn', label: '複製', kind: 'secondary', x: 268, y: 70 }),
  iconButton('close', { var: 'closeBtn', x: 570, y: 8 }),
]);
