import { node, smallButton, veil } from '@/component/layout';

export default node('View', { width: 260, height: 78 }, [
  veil({ x: 0, y: 0, width: 260, height: 78 }),
  smallButton({ var: 'yaorenBtn', label: '召集大俠', width: 118, x: 8, y: 14 }),
  smallButton({ var: 'inviteBtn', kind: 'secondary', label: '邀請好友', width: 118, x: 134, y: 14 }),
]);
