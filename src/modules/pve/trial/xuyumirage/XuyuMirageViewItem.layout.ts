import { button, node } from '@/component/layout';

/** From the middle of the stone on which they stand. */
export default node('View', {}, [
  node('Box', { var: 'bodyBox' }, [
    node('Image', { skin: 'ui/bg/mirage_stone.png', x: -220, y: -160, width: 440, height: 320 }),
    node('Sprite', { var: 'guardBox' }),
    node('Sprite', { var: 'boxBox' }),
  ]),
  node('Sprite', { var: 'nameView' }),
  button({ var: 'allFightBtn', label: '挑戰', x: -94, y: 62, width: 188, height: 68, visible: false }),
]);
