import { backButton, bottomBar, fullFrame, label, node, onDark, titleBar } from '@/component/layout';

export default fullFrame({}, [
  node('Box', { var: 'filterBox', x: 26, y: 106 }),
  node('Box', { var: 'gridBox', x: 20, width: 680, top: 180, bottom: 112 }),
  node('Box', { var: 'comboBox', x: 538, y: 108 }),
  titleBar({ title: '禦魂囊', mark: '魂' }),
  bottomBar([
    backButton(),
    label({ text: '已鎖定和已神鑄的禦魂不會被當作材料', color: onDark.soft, right: 28, y: 40, height: 36 }),
  ]),
]);
