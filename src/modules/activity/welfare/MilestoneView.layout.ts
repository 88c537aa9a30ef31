import { activityPage, bar, button, emptyNote, list, node } from '@/component/layout';

export default activityPage({ height: 820 }, [
  node('Box', { var: 'sumBox', x: 34, y: 20, width: 310, height: 52 }),
  bar({ var: 'nextBar', x: 356, y: 33, width: 302 }),
  list({ var: 'listView', x: 24, y: 80, width: 644, height: 716, spaceY: 8, margin: '2,2,2,2' }),
  emptyNote({ text: '獎勵清單載入失敗', centerX: 0, y: 200 }),
  button({ var: 'retryBtn', label: '重新載入', centerX: 0, y: 476, visible: false }),
]);
