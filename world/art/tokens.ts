/** Colours and sizes are those of the screens; here is what only pictures need. */
export { gold, ink, jade, lacquer, onDark, onPaper, paper, quality, seal } from '@/component/layout/tokens';

/** Pictures carry titles only; everything else is written by the client. */
export const font = 'Noto Serif CJK TC';

export type Element = 'metal' | 'wood' | 'water' | 'fire' | 'earth';
export const element: Record<Element, { name: string; color: string; deep: string }> = {
  metal: { name: '金', color: '#D9B45B', deep: '#6E5420' },
  wood: { name: '木', color: '#6FA65A', deep: '#2C4F2B' },
  water: { name: '水', color: '#5B9CC4', deep: '#234A66' },
  fire: { name: '火', color: '#DE5A35', deep: '#742213' },
  earth: { name: '土', color: '#B98A58', deep: '#593B1F' },
};
export const elements = Object.keys(element) as Element[];
