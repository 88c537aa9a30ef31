/*
 * Frames a picture above a scrolling letter; the label wraps at the panel's width of 560, so long
 * text grows downwards only.
 */
import { button, label, node, popupFrame, scrollPanel } from '@/component/layout';

export default popupFrame({ title: '夢箋', mark: '夢', height: 820 }, [
  node('Image', { var: 'picture', x: 36, y: 60, width: 600, height: 240 }),
  scrollPanel({ x: 56, y: 326, width: 560, height: 360 }, [
    label({ var: 'letterLabel', fontSize: 24, leading: 12, width: 560, wordWrap: true, valign: 'top' }),
  ]),
  button({ var: 'okBtn', label: '收起', centerX: 0, bottom: 34 }),
]);
