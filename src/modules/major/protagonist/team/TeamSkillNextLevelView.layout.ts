import { heading, node, popupFrame, skin, title, well } from '@/component/layout';

export default popupFrame({ title: '下級預覽', mark: '合', width: 600, height: 560 }, [
  node('Box', { var: 'iconBg', x: 44, y: 66 }),
  title({ var: 'nameLabel', fontSize: 34, x: 170, y: 66, height: 106 }),
  heading({ var: 'nowLabel', text: '當前效果', left: 0, right: 0, y: 186 }),
  well({ x: 36, y: 226, width: 528, height: 104 }),
  node('Box', { var: 'nowTxt', x: 56, y: 244, width: 488 }),
  heading({ var: 'nextLabel', text: '下級效果', left: 0, right: 0, y: 364 }),
  skin('rowOwn', { x: 36, y: 404, width: 528, height: 104 }),
  node('Box', { var: 'nextTxt', x: 56, y: 422, width: 488 }),
]);
