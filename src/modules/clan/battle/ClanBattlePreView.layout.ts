import { button, heading, label, node, onPaper, panel, skin, title, titleBar } from '@/component/layout';
import { battleBar } from './layoutParts';

const badge = <const Image extends string, const Name extends string>(image: Image, name: Name, x: number) =>
  node('Box', { x, y: 62, width: 190, height: 170 }, [
    node('Image', { var: image, skin: 'clan/ring.png', x: 41, y: 0, width: 108, height: 108 }),
    title({ var: name, fontSize: 24, centerX: 0, y: 116, height: 36 }),
  ]);

/** The camp, and what the clan waits for. */
export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/clan_battle_camp.jpg', width: 720, height: 1580, centerY: -70 }),
  node('Box', { x: 14, bottom: 122, width: 692, height: 352 }, [
    panel({ x: 0, y: 0, width: 692, height: 352 }),
    heading({ var: 'stageLabel', text: '賽季已結束', x: 0, y: 22, width: 692 }),
    badge('ownImg', 'ownLabel', 30),
    badge('rivalImg', 'rivalLabel', 472),
    title({ text: '？', fontSize: 56, color: onPaper.soft, x: 472, y: 74, width: 190, height: 84, align: 'center' }),
    skin('well', { x: 226, y: 84, width: 240, height: 92 }),
    label({
      var: 'noteLabel',
      fontSize: 20,
      color: onPaper.soft,
      x: 226,
      y: 92,
      width: 240,
      height: 32,
      align: 'center',
    }),
    node('Sprite', { var: 'timeBox', x: 346, y: 148 }),
    button({ var: 'formationBtn', label: '佈陣', x: 236, y: 244 }),
  ]),
  titleBar({ title: '仙盟戰', mark: '戰' }),
  battleBar(),
]);
