/*
 * Lays out a hero's page for soul equipment: a round bonus button on the scene, and on the paper
 * the slots, the set with its skill, and the attributes.
 */
import { button, heading, node, roundButton } from '@/component/layout';
import { warriorPage } from '../layoutParts';

/**
 * In the foot, pathBtn ends at 462 and bagBtn starts at 478, a gap of 16.
 */
export default warriorPage(
  { height: 400 },
  {
    scene: [roundButton({ var: 'attrBtn', skin: 'ui/warrior/round_bonus.png', label: '加成', right: 20, y: 18 })],
    paper: [
      node('Box', { var: 'wearBox', x: 32, y: 48 }),
      node('Box', { var: 'suitBox', x: 376, y: 48, width: 290, height: 40 }),
      node('Box', { var: 'skillBox', x: 376, y: 92, width: 290, height: 100 }),
      heading({ text: '加成', fontSize: 22, x: 376, width: 290, y: 198 }),
      node('Box', { var: 'attrBox', x: 376, y: 234, width: 290, height: 136 }),
    ],
    foot: [
      button({ var: 'pathBtn', kind: 'secondary', label: '獲取', x: 262, width: 200, bottom: 12 }),
      button({ var: 'bagBtn', label: '禦魂囊', x: 478, bottom: 12 }),
    ],
  },
);
