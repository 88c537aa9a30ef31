import { activityScreen, button, node, title, well } from '@/component/layout';

const across = { x: 24, width: 644 };

export default activityScreen({ height: 778 }, [
  node('Box', { var: 'fourAwardList', ...across, y: 26, height: 228 }),
  node('Box', { var: 'threeAwardList', ...across, y: 266, height: 228 }),
  node('Box', { var: 'awardBg', ...across, y: 512, height: 244 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'dayLabel', fontSize: 26, x: 0, y: 8, width: 644, height: 36, align: 'center' }),
    node('Box', { var: 'awardPreviewList', x: 22, y: 48, width: 600, height: 88 }),
    button({ var: 'receiveBtn', label: '領取', centerX: 0, bottom: 8 }),
  ]),
]);
