import { button, list, node, onPaper, popupFrame, title } from '@/component/layout';

export default popupFrame({ title: '雙倍獎勵', mark: '倍', height: 960 }, [
  node('Image', { skin: 'ui/bg/element_box_senior1.png', x: 36, y: 52, width: 150, height: 136 }),
  title({ var: 'stageLabel', fontSize: 32, color: onPaper.text, x: 204, y: 66, height: 44 }),
  node('Sprite', { var: 'hintView', x: 204, y: 116, width: 420, height: 60 }),
  list({ var: 'awardList', x: 24, y: 200, width: 624, height: 634, repeatX: 1, spaceY: 8 }),
  node('Sprite', { var: 'priceView', x: 40, bottom: 46, width: 230, height: 40 }),
  button({ var: 'buyBtn', label: '購買雙倍獎勵', right: 40, bottom: 34, width: 300 }),
  button({ var: 'awardBtn', label: '一鍵領取', centerX: 0, bottom: 34, width: 300 }),
]);
