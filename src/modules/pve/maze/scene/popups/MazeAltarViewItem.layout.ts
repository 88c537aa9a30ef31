import { ink, node, onDark, smallButton, title } from '@/component/layout';

export default node('View', { width: 208, height: 430 }, [
  node('Image', { var: 'cardImg', x: 0, y: 0, width: 208, height: 430 }),
  node('Image', { var: 'iconImg', centerX: 0, y: 50, width: 112, height: 112 }),
  title({
    var: 'nameLabel',
    fontSize: 27,
    color: onDark.text,
    stroke: 4,
    strokeColor: ink[900],
    centerX: 0,
    y: 184,
    height: 40,
  }),
  node('Box', { var: 'descBox', x: 20, y: 236, width: 168, height: 80 }),
  smallButton({ var: 'selectBtn', label: '選擇', x: 29, y: 344, width: 150 }),
]);
