import { node, roundButton } from '@/component/layout';
import { warriorPage } from '../layoutParts';

export default warriorPage(
  { height: 340 },
  {
    scene: [
      node('Image', { skin: 'ui/bg/talent_bg.png', right: 0, width: 160, top: 60, bottom: 0 }),
      node('Box', { var: 'skillBox', right: 14, width: 118, top: 118, bottom: 18 }),
      roundButton({ var: 'totalTalentView', skin: 'ui/warrior/talent_total_icon.png', right: 33, y: 14 }),
    ],
    paper: [],
    foot: [],
  },
);
