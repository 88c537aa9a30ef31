import { heading, node, popupFrame, smallButton, well } from '@/component/layout';

export default popupFrame({ title: '靈蠱', mark: '蠱', height: 570 }, [
  node('Box', { var: 'itemBox', x: 44, y: 70 }),
  node('Box', { var: 'nameBox', x: 188, y: 72, width: 260, height: 46 }),
  node('Box', { var: 'stateBox', x: 188, y: 124, width: 300, height: 56 }),
  smallButton({ var: 'lockBtn', kind: 'secondary', x: 512, y: 72 }),
  smallButton({ var: 'showBtn', kind: 'secondary', label: '展示', x: 512, y: 134 }),
  heading({ text: '靈蠱技能', fontSize: 24, x: 0, width: 672, y: 204 }),
  node('Box', { var: 'skillBox', x: 44, y: 244, width: 96, height: 96 }),
  node('Box', { var: 'skillNameBox', x: 158, y: 242, width: 470, height: 38 }),
  node('Box', { var: 'skillTextBox', x: 158, y: 282, width: 470, height: 58 }),
  well({ x: 36, y: 364, width: 600, height: 156 }),
  node('Box', { var: 'descBox', x: 72, y: 380, width: 528, height: 124 }),
]);
