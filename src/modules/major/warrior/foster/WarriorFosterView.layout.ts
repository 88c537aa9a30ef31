import { button, heading, iconButton, ink, node, onDark, onPaper, title } from '@/component/layout';
import { FOOT, HEAD, paperBox } from '../layoutParts';

const PAPER = 340;
const BUTTON_Y = 240;
const onPicture = { stroke: 4, strokeColor: ink[900] };

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  node('Box', { var: 'groundBox', left: 0, right: 0, top: 0, bottom: FOOT }, [
    node('Image', { skin: 'ui/bg/foster_bg.jpg', x: 0, bottom: 0, width: 720, height: 1580 }),
  ]),
  paperBox({ height: PAPER }, [
    heading({ text: '修煉加成', x: 0, width: 692, y: 42 }),
    node('Box', { var: 'attrBox', x: 52, y: 82, width: 600, height: 108 }),
    node('Box', { var: 'costBox', x: 362, y: 196, width: 220, height: 36 }),
    button({ var: 'autoBtn', pays: true, kind: 'secondary', x: 110, y: BUTTON_Y }),
    button({ var: 'refineBtn', pays: 'each', x: 362, y: BUTTON_Y }),
    title({ var: 'noteLabel', color: onPaper.warn, fontSize: 28, centerX: 0, y: 224, height: 60 }),
  ]),
  node('Box', { var: 'bg', left: 0, right: 0, top: HEAD, bottom: FOOT + 14 + PAPER }, [
    node('Box', { var: 'ringBox', x: 0, width: 720, height: 640, centerY: 0 }, [
      node('Image', {
        var: 'outerRing',
        skin: 'ui/bg/foster_ring_outer.png',
        x: 360,
        y: 330,
        anchorX: 0.5,
        anchorY: 0.5,
      }),
      node('Image', {
        var: 'innerRing',
        skin: 'ui/bg/foster_ring_inner.png',
        x: 360,
        y: 330,
        anchorX: 0.5,
        anchorY: 0.5,
      }),
    ]),
    node('Box', { var: 'headBox', x: 18, y: 20, width: 88, height: 88 }),
    title({ var: 'nameLabel', color: onDark.text, ...onPicture, fontSize: 25, x: 116, y: 22, height: 40 }),
    title({ var: 'layerLabel', color: onDark.number, ...onPicture, fontSize: 32, x: 116, y: 62, height: 44 }),
    iconButton('arrowRound', { var: 'leftBtn', x: 44, centerY: 110, anchorX: 0.5, scaleX: -1 }),
    iconButton('arrowRound', { var: 'rightBtn', right: 16, centerY: 110 }),
    node('Sprite', { var: 'fcBox', x: 360, bottom: 30, height: 0 }),
  ]),
]);
