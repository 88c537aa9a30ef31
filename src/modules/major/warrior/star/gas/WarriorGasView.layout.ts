import {
  backButton,
  bottomBar,
  button,
  heading,
  ink,
  label,
  node,
  onDark,
  title,
  titleBar,
  well,
} from '@/component/layout';
import { paperBox } from '../../layoutParts';

const onSky = { stroke: 4, strokeColor: ink[900] };

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/gas_bg.jpg', width: 720, height: 1580, bottom: 0 }),
  node('Box', { left: 0, right: 0, top: 230, bottom: 390 }, [
    node('Box', { var: 'roleBox', x: 360, centerY: 0, width: 0, height: 0 }),
  ]),
  title({ var: 'stageLabel', fontSize: 44, color: onDark.number, x: 32, y: 112, height: 60, ...onSky }),
  label({ var: 'levelLabel', fontSize: 24, bold: true, x: 34, y: 174, height: 36, ...onSky }),
  node('Image', { var: 'formationView', x: 536, y: 92, width: 168, height: 168 }),
  paperBox({ height: 256 }, [
    heading({ text: '五氣提升', x: 0, width: 692, y: 26 }),
    node('Box', { var: 'raiseBox', x: 0, y: 78, width: 692, height: 160 }, [
      node('Box', { var: 'costBox', x: 60, y: 16, width: 300, height: 120 }),
      button({ var: 'upgradeBtn', pays: 'each', x: 410, y: 16 }),
      node('Box', { var: 'hintBox', x: 380, y: 104, width: 280, height: 32 }),
    ]),
    node('Box', { var: 'infoView', x: 28, y: 84, width: 636, height: 60 }),
    node('Box', { var: 'gainsBox', x: 28, y: 156, width: 636, height: 60 }, [
      well({ x: 0, y: 0, width: 636, height: 60 }),
      node('Sprite', { var: 'gainsText', x: 16, width: 604, height: 60 }),
    ]),
  ]),
  titleBar({ title: '五氣', mark: '氣' }),
  bottomBar([backButton()]),
]);
