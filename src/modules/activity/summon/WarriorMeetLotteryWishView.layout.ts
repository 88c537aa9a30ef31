import {
  button,
  iconButton,
  itemCell,
  label,
  list,
  node,
  onPaper,
  popupFrame,
  smallButton,
  tabBar,
  well,
} from '@/component/layout';

export default popupFrame({ title: '指定夥伴', mark: '召', height: 890 }, [
  label({ text: '請從已有的俠客中選擇想要重逢的夥伴吧', centerX: 0, y: 56, height: 34 }),
  itemCell({ var: 'warriorBg', x: 150, y: 106 }),
  node('Box', { var: 'infoSp', x: 276, y: 106, width: 340, height: 46 }),
  smallButton({ var: 'switchBtn', label: '取消', kind: 'secondary', x: 276, y: 158 }),
  tabBar({ x: 36, y: 226, width: 340 }),
  node('Box', { var: 'bottomBg', x: 24, width: 624, top: 286, bottom: 120 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
    label({ text: '長按可查看夥伴詳情', fontSize: 20, color: onPaper.soft, centerX: 0, y: 10, height: 30 }),
    list({ var: 'warriorList', x: 10, width: 604, top: 46, bottom: 58, repeatX: 4, spaceY: 6 }),
    node('Box', { var: 'tipBg', centerX: 0, bottom: 8, width: 290, height: 44 }, [
      node('Box', { var: 'tipText', x: 0, y: 0, width: 240, height: 44 }),
      iconButton('rule', { var: 'tipBtn', x: 244, y: 0, width: 44, height: 44 }),
    ]),
  ]),
  button({ var: 'confirmBtn', label: '確定', centerX: 0, bottom: 28 }),
]);
