import { emptyNote, list, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '更換技能', mark: '技', height: 760 }, [
  well({ x: 24, y: 64, width: 624, height: 664 }),
  list({ var: 'skillList', x: 34, y: 74, width: 604, height: 644, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '還沒有可裝配的技能', centerX: 0, y: 250 }),
]);
