import { button, node, onPaper, title } from '@/component/layout';

/** Two scrolls; the subclass's content stands between them. */
export default node('View', { width: 720, height: 1280 }, [
  node('Image', { var: 'topImg', skin: 'ui/bg/result_top.png', x: 0, y: 50, width: 690, height: 250 }, [
    title({ var: 'titleLabel', fontSize: 72, color: onPaper.text, x: 44, y: 70, height: 100 }),
  ]),
  node('Image', { var: 'bottomImg', skin: 'ui/bg/result_bottom.png', x: 110, y: 1030, width: 610, height: 170 }),
  node('Box', { var: 'content', x: 0, y: 316, width: 720, height: 700 }),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, y: 1072 }),
]);
