import { list, node, smallButton } from '@/component/layout';

const action = { bottom: 34, width: 170, height: 60, labelSize: 26 };

/** A page of the decoration screen: what is chosen, all that there is, and what can be done. */
export const decorationPage = () =>
  node('View', { width: 680, height: 782 }, [
    node('Sprite', { var: 'showBg', x: 46, y: 76, width: 588, height: 156 }),
    list({ var: 'itemList', x: 64, y: 320, width: 552, height: 312, repeatX: 4, spaceX: 13, spaceY: 10 }),
    smallButton({ var: 'useBtn', label: '使用', ...action }),
    smallButton({ var: 'pathBtn', kind: 'secondary', label: '獲取途徑', ...action }),
    smallButton({ var: 'activeBtn', label: '永久啟動', ...action }),
    smallButton({ var: 'addTimeBtn', label: '增加時間', ...action }),
    node('Sprite', { var: 'useBtnTip', bottom: 34, height: 60, mouseEnabled: false }),
    node('Sprite', { var: 'activeBtnTip', bottom: 34, height: 60, mouseEnabled: false }),
    node('Sprite', { var: 'addTimeBtnTip', bottom: 34, height: 60, mouseEnabled: false }),
  ]);
