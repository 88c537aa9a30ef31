import { node, onDark, skin, smallButton, title } from '@/component/layout';

export default node('View', { width: 290, height: 74 }, [
  skin('board', { x: 0, y: 0, width: 290, height: 74 }),
  smallButton({ var: 'yaorenBtn', label: '召集強者', x: 14, y: 12, width: 128 }),
  smallButton({ var: 'inviteBtn', label: '邀請好友', x: 150, y: 12, width: 128 }),
  title({ var: 'restLabel', fontSize: 22, color: onDark.text, x: 44, y: 20, height: 34 }),
]);
