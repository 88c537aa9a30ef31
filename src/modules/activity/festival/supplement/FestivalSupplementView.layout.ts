import { node, onPaper, paper, roundButton } from '@/component/layout';
import { kitchenPage } from '../kitchen/kitchenPage';

export default kitchenPage('節慶料理', 248, [
  node('Box', { var: 'fishBox', x: 26, y: 26, width: 104, height: 104 }),
  node('Box', { var: 'seasoningBox', x: 172, y: 26, width: 494, height: 104 }),
  roundButton({
    var: 'photoBtn',
    skin: 'ui/festival/entry_book.png',
    label: '圖鑑',
    x: 30,
    y: 146,
    labelColors: onPaper.text,
    labelStrokeColor: paper[100],
  }),
]);
