import { button, heading, node, popupFrame, scrollPanel, well } from '@/component/layout';

const across = { x: 44, width: 512 };

export default popupFrame({ mark: '市', width: 600, height: 800 }, [
  node('Box', { var: 'itemBox', ...across, height: 108 }, [
    node('Box', { var: 'nameBox', x: 126, y: 10, width: 386, height: 44 }),
    node('Box', { var: 'itemLimitBox', x: 126, y: 58, width: 386, height: 32 }),
  ]),
  node('Box', { var: 'descBox', ...across }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    heading({ text: '物品描述', fontSize: 22, centerX: 0, width: 512, y: 12 }),
    scrollPanel({ var: 'descPanel', x: 22, y: 50, width: 468 }),
  ]),
  node('Box', { var: 'textBox', ...across, height: 40 }),
  node('Box', { var: 'awardBox', ...across, height: 124 }, [well({ left: 0, right: 0, top: 0, bottom: 0 })]),
  node('Box', { var: 'countBox', centerX: 0, width: 360, height: 106 }),
  node('Box', { var: 'limitBox', ...across, height: 26 }),
  node('Box', { var: 'priceBox', ...across, height: 36 }),
  button({ var: 'buyBtn', label: '購買', pays: true, centerX: 0, bottom: 44 }),
]);
