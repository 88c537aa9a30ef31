import { button, label, node, onPaper, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '夥伴預覽', mark: '俠', height: 1040 }, [
  node('Box', { var: 'sheetBox', x: 20, y: 50 }),
  node('Box', { var: 'sourceBox', x: 32, y: 882, width: 608, height: 124 }, [
    well({ x: 0, y: 0, width: 608, height: 124 }),
    label({ text: '獲取途徑', color: onPaper.soft, x: 20, y: 14, height: 36 }),
    node('Sprite', { var: 'barView', x: 124, y: 19 }),
    node('Box', { var: 'pathSp', x: 20, y: 56, height: 56 }),
    button({ var: 'pathBtn', label: '獲取', x: 424, y: 22, width: 168 }),
  ]),
]);
