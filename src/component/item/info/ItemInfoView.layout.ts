import { button, heading, node, popupFrame, scrollPanel, smallButton, well } from '@/component/layout';

const across = { x: 44, width: 512 };
const filling = { left: 0, right: 0, top: 0, bottom: 0 };

export default popupFrame({ title: '物品詳情', mark: '囊', width: 600, height: 800 }, [
  node('Box', { var: 'headBox', ...across, height: 108 }, [
    node('Box', { var: 'nameBox', x: 126, y: 8, width: 386, height: 44 }),
    node('Box', { var: 'heldBox', x: 126, y: 60, width: 260, height: 32 }),
    smallButton({ var: 'showBtn', kind: 'secondary', label: '展示', x: 396, y: 54 }),
  ]),
  node('Box', { var: 'descBox', ...across }, [
    well(filling),
    scrollPanel({ var: 'descPanel', x: 22, y: 18, width: 468 }),
  ]),
  node('Box', { var: 'contentBox', ...across, height: 170 }, [
    heading({ var: 'contentLabel', text: '可以獲得', fontSize: 24, centerX: 0, width: 512, y: 0 }),
    node('Box', { var: 'contentWell', left: 0, right: 0, top: 44, bottom: 0 }, [well(filling)]),
  ]),
  node('Box', { var: 'countBox', centerX: 0, width: 360, height: 106 }),
  button({ var: 'useBtn', label: '使用', pays: true, centerX: 0, bottom: 44 }),
]);
