import { button, iconButton, node, plate, popupFrame } from '@/component/layout';

export default popupFrame({ title: '吆喝', mark: '棧', width: 620, height: 790 }, [
  node('Box', { var: 'textView', x: 34, y: 66, width: 552, height: 44 }),
  node('Box', { x: 34, y: 120, width: 552, height: 380 }, [
    node('Image', { var: 'yaoheDisableBg', skin: 'ui/bg/yaohe_disable_bg.png', width: 552, height: 380 }),
    node('Image', { var: 'yaoheActiveBg', skin: 'ui/bg/yaohe_active_bg.png', width: 552, height: 380 }),
    node('Box', { var: 'yaoheProgress', x: 108, y: 8, width: 336, height: 336 }),
    iconButton('rule', { var: 'ruleBtn', right: 12, y: 12 }),
  ]),
  plate({ var: 'remainBg', centerX: 0, y: 472, width: 280, height: 54 }),
  node('Box', { var: 'infoView', centerX: 0, y: 472, width: 260, height: 54 }),
  node('Box', { var: 'singleBox', centerX: 0, y: 556, width: 260, height: 130 }, [
    node('Box', { var: 'costBox', x: 0, y: 0, width: 260, height: 40 }),
    button({ var: 'yaoHeBtn', label: '吆喝', pays: true, centerX: 0, y: 50 }),
  ]),
  node('Box', { var: 'autoBox', centerX: 136, y: 556, width: 260, height: 130 }, [
    node('Box', { var: 'autoHintBox', x: 0, y: 0, width: 260, height: 40 }),
    button({ var: 'autoBtn', kind: 'secondary', label: '自動吆喝', pays: true, centerX: 0, y: 50 }),
  ]),
  node('Box', { var: 'timeView', x: 34, y: 700, width: 552, height: 36 }),
]);
