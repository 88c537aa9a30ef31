import { activityPage, button, node, smallButton } from '@/component/layout';

/** The box stands in the painting, above the sheet. */
export default activityPage({ height: 384 }, [
  node('Image', { var: 'boxImage', x: 306, y: -376, width: 320, height: 280 }),
  node('Box', { var: 'openedBox', x: 356, y: -84, width: 220, height: 50 }),
  button({ var: 'openBtn', kind: 'secondary', label: '開啟寶箱', pays: true, x: 356, y: -96 }),
  node('Box', { var: 'hintBox', x: 40, y: 20, width: 612, height: 34 }),
  node('Box', { var: 'blessingBox', x: 38, y: 66, width: 616, height: 140 }),
  node('Box', { var: 'wishBox', x: 40, y: 222, width: 450, height: 50 }),
  smallButton({ var: 'vitalityBtn', kind: 'secondary', label: '獲取活躍', x: 508, y: 222, width: 146 }),
  button({ var: 'swopBtn', label: '祈福', centerX: 0, width: 260, y: 288 }),
]);
