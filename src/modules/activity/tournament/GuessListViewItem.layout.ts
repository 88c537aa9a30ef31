import { node, smallButton } from '@/component/layout';

export default node('View', { width: 624, height: 88 }, [
  smallButton({ var: 'guessBtn', label: '競猜', right: 18, y: 18 }),
  node('Sprite', { var: 'stampBox', right: 76, y: 44 }),
]);
