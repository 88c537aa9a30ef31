/*
 * Lays out a small popup: room for the text above one centred button.
 */
import { button, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '防沉迷提示', width: 600, height: 370 }, [
  node('Sprite', { var: 'textArea', x: 50, y: 84, width: 500, height: 140 }),
  button({ var: 'okBtn', label: '我知道了', centerX: 0, bottom: 50 }),
]);
