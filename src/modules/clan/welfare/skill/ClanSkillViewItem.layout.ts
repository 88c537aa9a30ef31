import { label, node, onDark, skin } from '@/component/layout';

export default node('View', { width: 112, height: 112, anchorX: 0.5, anchorY: 0.5 }, [
  node('Image', {
    var: 'nextImg',
    skin: 'clan/skill/next.png',
    x: 56,
    y: 56,
    width: 160,
    height: 160,
    anchorX: 0.5,
    anchorY: 0.5,
    mouseEnabled: false,
  }),
  node('Image', { var: 'iconImg', width: 112, height: 112 }),
  skin('levelTag', { x: 26, y: 92, width: 60, height: 26 }),
  label({
    var: 'levelLabel',
    fontSize: 20,
    bold: true,
    color: onDark.text,
    x: 26,
    y: 92,
    width: 60,
    height: 26,
    align: 'center',
  }),
]);
