import { node, popupFrame, scrollPanel, skin, smallButton } from '@/component/layout';

export default popupFrame({ title: '盟戰計畫', mark: '策', height: 500 }, [
  skin('well', { x: 36, y: 66, width: 600, height: 340 }),
  scrollPanel({ var: 'infoPanel', x: 60, y: 86, width: 552, height: 300 }, [node('Sprite', { var: 'textView' })]),
  smallButton({ var: 'updateBtn', label: '修改', kind: 'secondary', x: 278, y: 424 }),
]);
