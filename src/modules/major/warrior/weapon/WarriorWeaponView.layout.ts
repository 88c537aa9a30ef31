import { button, label, node, onPaper, roundButton, title } from '@/component/layout';
import { warriorPage } from '../layoutParts';

export default warriorPage(
  { height: 330 },
  {
    scene: [
      node('Box', { var: 'nameBox', centerX: 0, bottom: 92, width: 400, height: 40, mouseEnabled: false }),
      roundButton({ var: 'forgeBtn', skin: 'ui/warrior/round_forge.png', label: '鍛造', right: 20, y: 18 }),
      roundButton({ var: 'photoBtn', skin: 'ui/warrior/round_handbook.png', label: '圖鑑', right: 20, y: 118 }),
      node('Box', { var: 'adviceBox', right: 16, y: 226, width: 88, height: 118 }),
    ],
    paper: [
      node('Box', { var: 'ownerBox', x: 28, y: 24, width: 400, height: 56 }),
      node('Box', { var: 'skillBox', x: 28, y: 96, width: 636, height: 210 }),
      node('Box', { var: 'bareBox', x: 28, y: 60, width: 636, height: 200 }, [
        title({ text: '兩手空空', fontSize: 32, centerX: 0, y: 40, height: 44 }),
        label({ var: 'bareLabel', color: onPaper.soft, centerX: 0, y: 100, height: 40 }),
      ]),
    ],
    foot: [
      button({ var: 'starBtn', kind: 'secondary', label: '升星', x: 262, width: 200, bottom: 12 }),
      button({ var: 'addBtn', label: '替換', x: 478, bottom: 12 }),
    ],
  },
);
