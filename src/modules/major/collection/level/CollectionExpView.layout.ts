import { label, list, onPaper, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '收藏等級', mark: '古', height: 900 }, [
  label({ var: 'levelLabel', color: onPaper.soft, fontSize: 24, centerX: 0, y: 50, height: 36 }),
  well({ x: 28, y: 98, width: 616, height: 762 }),
  list({ var: 'listView', x: 36, y: 106, width: 600, height: 746, spaceY: 8, repeatX: 1, margin: '6,6,6,6' }),
]);
