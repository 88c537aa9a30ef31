/*
 * Puts a line of text and the rule button over the list, and the go button under it. A cell 616
 * wide with 4 on either side fills the list's 624.
 */
import { button, iconButton, label, list, onPaper, popupFrame } from '@/component/layout';

export default popupFrame({ title: '夢境預覽', mark: '夢', height: 900 }, [
  label({ text: '推進主線，解鎖更多夢境', color: onPaper.soft, x: 36, y: 58, height: 54 }),
  iconButton('rule', { var: 'ruleBtn', right: 30, y: 58 }),
  list({ var: 'previewList', x: 24, y: 120, width: 624, height: 640, spaceY: 14, margin: '8,4,8,4' }),
  button({ var: 'pathBtn', label: '立即前往', centerX: 0, bottom: 36 }),
]);
