import { button, list, node, popupFrame, title, veil } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';

export default popupFrame({ title: '資源找回', mark: '尋', height: 940 }, [
  node('Sprite', { var: 'descView', x: 0, y: 78 }),
  node('Button', { var: 'ruleBtn', skin: 'ui/custom/button_rule_small.png', right: 34, y: 52, width: 52, height: 52 }),
  list({ var: 'resList', x: 45, y: 122, width: 582, height: 232, repeatX: 2, spaceX: 12, spaceY: 6 }),
  node('Box', { var: 'nothingView', centerX: 0, y: 190, width: 400, height: 80 }, [
    veil({ x: 0, y: 0, width: 400, height: 80 }),
    title({ text: '昨日的資源都已領取', fontSize: 26, color: onDark.text, centerX: 0, centerY: 0 }),
  ]),
  node('Sprite', { var: 'costView', centerX: 0, bottom: 144, width: 0, height: 0 }),
  button({ var: 'findBtn', label: '全部找回', pays: true, centerX: 0, bottom: 34 }),
  node('Sprite', { var: 'redTip', centerX: 0, bottom: 34, width: 220, height: 76, mouseEnabled: false }),
]);
