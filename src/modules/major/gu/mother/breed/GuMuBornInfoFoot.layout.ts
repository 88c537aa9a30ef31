import { button, node } from '@/component/layout';

export default node('View', { width: 624, height: 96 }, [
  button({ var: 'inviteBtn', kind: 'secondary', label: '邀請好友', x: 62, y: 14 }),
  button({ var: 'sendBtn', label: '發佈', x: 342, y: 14 }),
]);
