import { list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '離線鼓舞', mark: '鼓', height: 800 }, [
  list({ var: 'offlineList', x: 22, width: 628, top: 56, bottom: 106, spaceY: 8, margin: '2,2,2,2' }),
  node('Sprite', { var: 'noteBox', x: 34, width: 604, height: 60, bottom: 36 }),
]);
