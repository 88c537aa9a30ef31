import { activityPage, button, heading, list, node, scrollPanel, well } from '@/component/layout';

export default activityPage({ height: 806 }, [
  list({ var: 'itemList', x: 24, top: 162, width: 200, bottom: 26, spaceY: 8, margin: '4,6,4,2' }),
  node('Box', { x: 230, top: 164, width: 436, bottom: 26 }, [
    well({ left: 0, right: 0, top: 0, bottom: 96 }),
    heading({ var: 'levelLabel', text: '貴賓5特權', fontSize: 26, x: 0, width: 436, y: 16 }),
    scrollPanel({ var: 'descPanel', x: 24, top: 60, width: 392, bottom: 262 }),
    node('Box', { left: 0, right: 0, bottom: 96, height: 154 }, [
      heading({ text: '等級獎勵', fontSize: 22, x: 0, width: 436, y: 0 }),
      node('Box', { var: 'awardBox', x: 14, y: 44, width: 408, height: 88 }),
    ]),
    button({ var: 'levelGiftBtn', label: '等級禮包', kind: 'secondary', x: 4, width: 204, bottom: 6 }),
    button({ var: 'receiveBtn', label: '領取', right: 4, width: 204, bottom: 6 }),
    button({ var: 'activeBtn', label: '前往儲值', right: 4, width: 204, bottom: 6 }),
    node('Box', { var: 'stampBox', x: 330, bottom: 44, height: 0 }),
  ]),
]);
