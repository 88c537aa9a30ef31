import { bar, button, heading, label, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '技能詳情', mark: '技', width: 600, height: 900 }, [
  node('Box', { var: 'infoBox', x: 36, y: 66 }),
  node('Box', { var: 'growthBox', x: 36, y: 334, width: 528, height: 150 }, [
    label({ var: 'expLabel', text: '熟練度', color: onPaper.soft, x: 8, y: 0, height: 28 }),
    bar({ var: 'expBar', x: 92, y: 1, width: 428 }),
    heading({ text: '下一級', left: 0, right: 0, y: 46 }),
    node('Box', { var: 'nextTxt', x: 20, y: 90, width: 488 }),
  ]),
  node('Box', { var: 'priceBox', x: 36, bottom: 130, width: 528, height: 240 }, [
    heading({ var: 'needLabel', text: '升級條件', left: 0, right: 0, y: 0 }),
    node('Box', { var: 'limitTxt', x: 0, y: 42, width: 528, height: 36 }),
    node('Box', { var: 'costBox', x: 0, y: 94 }),
  ]),
  title({ var: 'topLabel', color: onPaper.warn, centerX: 0, bottom: 48, height: 44 }),
  button({ var: 'learnBtn', label: '學習', pays: true, centerX: 0, bottom: 40 }),
  button({ var: 'upgradeBtn', label: '升級', pays: 'each', centerX: 0, bottom: 40 }),
]);
