import { button, list, node } from '@/component/layout';

/** A page covers the whole popup. */
export const PAGE = { width: 680, height: 800 };

const BUTTON_Y = 688;

const tip = <const Var extends string>(name: Var) => node('Sprite', { var: name, y: BUTTON_Y, mouseEnabled: false });

/** A page of the decoration screen: what is chosen, all that there is, and what can be done. */
export const decorationPage = () =>
  node('View', PAGE, [
    node('Sprite', { var: 'showBg', x: 40, y: 66, width: 600, height: 156 }),
    list({ var: 'itemList', x: 56, y: 312, width: 568, height: 338, repeatX: 4, spaceX: 8, spaceY: 10 }),
    button({ var: 'useBtn', label: '使用', pays: true, y: BUTTON_Y }),
    button({ var: 'pathBtn', kind: 'secondary', label: '獲取途徑', y: BUTTON_Y }),
    button({ var: 'activeBtn', label: '永久啟動', pays: true, y: BUTTON_Y }),
    button({ var: 'addTimeBtn', label: '增加時間', pays: true, y: BUTTON_Y }),
    tip('useBtnTip'),
    tip('activeBtnTip'),
    tip('addTimeBtnTip'),
  ]);
