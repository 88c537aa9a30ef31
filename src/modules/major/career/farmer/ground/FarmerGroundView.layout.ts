import { board, button, iconButton, node, roundButton, veil } from '@/component/layout';

const sideButton = <const Var extends string>(name: Var, picture: string, label: string, x: number) =>
  roundButton({
    var: name,
    skin: `ui/farm/btn_${picture}.png`,
    label,
    x,
    y: 0,
    width: 88,
    height: 96,
    labelPadding: '66,-8,0,-8',
  });

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/farm_bg.jpg', left: 0, right: 0, centerY: 0, height: 1580 }),
  node('Box', { var: 'fieldBox', x: 0, width: 720, centerY: 0, height: 1580 }),
  board({ x: 14, top: 96, width: 236, height: 84 }),
  node('Box', { var: 'nameBox', x: 36, top: 102, width: 192, height: 38 }),
  node('Box', { var: 'levelBox', x: 36, top: 140, width: 192, height: 32 }),
  veil({ x: 514, top: 96, width: 192, height: 42 }),
  node('Box', { var: 'vitalityBox', x: 528, top: 100, width: 170, height: 36 }),
  node('Box', { var: 'coinBox', x: 442, top: 146, width: 264, height: 40 }),
  node('Box', { var: 'buttonBox', x: 0, width: 720, bottom: 122, height: 104 }, [
    sideButton('otherBtn', 'visit', '鄰田', 20),
    sideButton('storeBtn', 'store', '種子鋪', 122),
    button({ var: 'allReapBtn', label: '一鍵收取', x: 250, y: 12 }),
    sideButton('logBtn', 'log', '記錄', 510),
    iconButton('rule', { var: 'ruleBtn', x: 626, y: 20 }),
  ]),
]);
