import { button, input, node, popupFrame, scrollPanel, smallButton, well } from '@/component/layout';

const small = { y: 316, height: 56, kind: 'secondary' } as const;

export default popupFrame({ title: '購買', width: 620, height: 500 }, [
  node('Sprite', { var: 'itemBox', x: 44, y: 66 }),
  node('Box', { var: 'nameBox', x: 170, y: 70, width: 400, height: 40 }),
  node('Box', { var: 'kindBox', x: 170, y: 114, width: 400, height: 34 }),
  well({ x: 44, y: 182, width: 532, height: 116 }),
  scrollPanel({ var: 'innerView', x: 60, y: 192, width: 500, height: 96 }),
  smallButton({ var: 'sub10Btn', label: '-10', x: 44, width: 76, ...small }),
  smallButton({ var: 'subBtn', label: '-1', x: 128, width: 76, ...small }),
  input({ var: 'numInput', x: 212, y: 316, width: 196, height: 56, restrict: '0-9', align: 'center' }),
  smallButton({ var: 'addBtn', label: '+1', x: 416, width: 76, ...small }),
  smallButton({ var: 'maxBtn', label: '最大', x: 500, width: 76, ...small }),
  button({ var: 'buyBtn', label: '確定', centerX: 0, bottom: 36 }),
]);
