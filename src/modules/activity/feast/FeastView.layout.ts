import { iconButton, list, node, posterFrame, resourceBar, skin, well } from '@/component/layout';

export default posterFrame(
  { title: '宴席', mark: '宴', poster: 'ui/bg/poster/feast.png', posterHeight: 380, height: 900 },
  [
    skin('hangingLantern', { var: 'leftPendant', x: 30, y: 10, scaleX: 0.9, scaleY: 0.9 }),
    skin('hangingLantern', { var: 'rightPendant', x: 588, y: 10, scaleX: 0.9, scaleY: 0.9 }),
    iconButton('rule', { var: 'ruleBtn', x: 32, y: 404, width: 44, height: 44 }),
    node('Box', { var: 'countBox', x: 90, y: 406, width: 330, height: 40 }),
    resourceBar({ x: 418, y: 406, width: 216, height: 40 }),
    node('Box', { var: 'staminaBox', x: 424, y: 410, width: 150, height: 32 }),
    iconButton('plus', { var: 'buyCdBtn', x: 596, y: 406, width: 40, height: 40 }),
    well({ x: 22, top: 458, width: 628, bottom: 26 }),
    list({ var: 'feastList', x: 30, y: 470, width: 612, height: 392, margin: '0,0,0,0', spaceY: 8 }),
  ],
);
