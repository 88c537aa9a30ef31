import { button, checkBox, label, popupFrame } from '@/component/layout';

export const confirm = popupFrame({ title: '購買', mark: '市', width: 600, height: 440 }, [
  label({
    var: 'content',
    text: '本次購買需要花費 260 靈玉，\n是否繼續？',
    fontSize: 27,
    leading: 16,
    align: 'center',
    centerX: 0,
    y: 98,
  }),
  checkBox({ label: '本次登入期間不再提示', selected: true, x: 154, y: 216 }),
  button({ label: '取消', kind: 'secondary', x: 50, y: 306 }),
  button({ label: '確定', x: 330, y: 306 }),
]);
