/*
 * Leaves the text empty for the subclasses to fill. The code sits 32 inside its well on each side:
 * (344 - 280) / 2 = 32, hence y = 76 + 32 = 108.
 */
import { button, label, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '掃碼支付', mark: '付', width: 600, height: 680 }, [
  well({ centerX: 0, y: 76, width: 344, height: 344 }),
  node('Image', { var: 'code', centerX: 0, y: 108, width: 280, height: 280 }),
  label({
    var: 'text',
    x: 110,
    y: 440,
    width: 380,
    height: 76,
    fontSize: 24,
    align: 'center',
    wordWrap: true,
    leading: 8,
  }),
  button({ var: 'okBtn', label: '保存到相冊', centerX: 0, width: 260, bottom: 48 }),
]);
