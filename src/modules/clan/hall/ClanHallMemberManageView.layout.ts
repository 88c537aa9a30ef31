import { board, list, node } from '@/component/layout';

export default node('View', { width: 226 }, [
  board({ var: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
  list({ var: 'buttonList', scroll: 'none', x: 22, y: 22, repeatX: 1, spaceY: 6 }),
]);
