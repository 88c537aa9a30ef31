import { button, gold, iconButton, list, node, panel, plate, title, veil } from '@/component/layout';
import { eventBoard, TABS } from '../festivalPage';

const PANEL = { bottom: TABS + 12, height: 232 };
const THUMBS = { bottom: PANEL.bottom + PANEL.height + 36, height: 88 };
const ARROW = { centerY: 0, scaleX: 1 };

/** The painting stands on the stage's foot; higher stages show more of its sky. */
export default node('View', { width: 720 }, [
  node('Image', { skin: 'ui/bg/festival/walk.jpg', left: 0, bottom: 0 }),
  eventBoard('節慶漫步'),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: 20 }),
  node('Box', { centerX: 0, y: 142, width: 612, height: 82 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'infoBox', x: 24, y: 6, width: 564, height: 70 }),
  ]),
  node('Box', { var: 'photoBox', left: 0, right: 0, top: 234, bottom: THUMBS.bottom + THUMBS.height + 10 }, [
    node('Box', { var: 'slideBox', left: 0, right: 0, top: 0, bottom: 0 }),
    iconButton('arrowRound', { var: 'leftBtn', x: 70, ...ARROW, scaleX: -1 }),
    iconButton('arrowRound', { var: 'rightBtn', right: 14, ...ARROW }),
  ]),
  list({ var: 'walkThumbs', scroll: 'none', centerX: 0, ...THUMBS, repeatY: 1, spaceX: 12 }),
  node('Box', { x: 14, ...PANEL, width: 692 }, [
    panel({ x: 0, y: 0, width: 692, height: PANEL.height }),
    node('Box', { var: 'sceneBox', centerX: 0, y: -24, width: 240, height: 48 }, [
      plate({ left: 0, right: 0, top: 0, bottom: 0 }),
      title({ var: 'sceneLabel', fontSize: 28, color: gold[100], centerX: 0, height: 46 }),
    ]),
    node('Box', { var: 'awardBox', centerX: 0, y: 44, width: 520, height: 76 }),
    button({ var: 'pathBtn', centerX: 0, y: 136 }),
    button({ var: 'receiveBtn', label: '領取獎勵', centerX: 0, y: 136 }),
    node('Box', { var: 'receivedBox', centerX: 0, y: 174, width: 0, height: 0 }),
  ]),
]);
