import { label, node, onPaper, popupFrame } from '@/component/layout';

/** Its height follows its rows. */
export default popupFrame({ title: '選擇結果', mark: '召', height: 900 }, [
  label({ text: '點擊頭像可查看夥伴資訊', color: onPaper.soft, centerX: 0, y: 54, height: 34 }),
  node('Sprite', { var: 'rowBox', x: 24, y: 98 }),
]);
