import { button, node, roundButton } from '@/component/layout';
import { warriorPage } from '../layoutParts';

export default warriorPage(
  { height: 340 },
  {
    scene: [
      node('Box', { var: 'equipView', right: 16, width: 104, top: 18, bottom: 20 }),
      roundButton({ var: 'equipChainBtn', skin: 'ui/warrior/round_chain.png', right: 134, y: 14 }),
      roundButton({ var: 'strengthenChainBtn', skin: 'ui/warrior/round_strengthen.png', right: 226, y: 14 }),
      roundButton({ var: 'selfDetailBtn', skin: 'ui/warrior/round_self.png', label: '自身', right: 318, y: 14 }),
      roundButton({ var: 'formBtn', skin: 'ui/warrior/round_form.png', label: '形態', x: 21, bottom: 44 }),
    ],
    paper: [],
    foot: [
      button({ var: 'resetBtn', kind: 'secondary', label: '重生', x: 262, width: 200, bottom: 12 }),
      button({ var: 'fastDressBtn', kind: 'secondary', label: '一鍵穿裝', x: 478, bottom: 12 }),
    ],
  },
);
