import { button, heading, label, node, onDark, onPaper, posterFrame, title, veil } from '@/component/layout';

const POSTER = 280;

export default posterFrame({ poster: 'clan/battle/poster.png', posterHeight: POSTER, mark: '守', height: 880 }, [
  node('Sprite', { var: 'figureBox', x: 190, y: 264 }),
  node('Box', { x: 340, y: 70, width: 292, height: 172 }, [
    veil({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'levelLabel', fontSize: 24, color: onDark.text, x: 24, y: 16, height: 40 }),
    title({ var: 'fcLabel', fontSize: 24, color: onDark.number, x: 24, y: 60, height: 40 }),
    node('Sprite', { var: 'starView', x: 146, y: 134 }),
  ]),
  heading({ text: '守方陣容', x: 0, y: 308, width: 672, fontSize: 24 }),
  node('Box', { var: 'heroBox', x: 36, y: 350, width: 600, height: 92 }),
  node('Box', { var: 'attackBox', x: 36, y: 464, width: 600, height: 288 }, [
    heading({ text: '進攻方式', x: 0, y: 0, width: 600, fontSize: 24 }),
    node('Sprite', { var: 'typeBox', x: 0, y: 40 }),
    label({ var: 'cdLabel', color: onPaper.soft, x: 0, y: 244, width: 600, height: 34, align: 'center' }),
  ]),
  label({
    var: 'ownNote',
    text: '盟友正駐守於此',
    color: onPaper.soft,
    x: 0,
    y: 560,
    width: 672,
    height: 40,
    align: 'center',
  }),
  button({ var: 'infoBtn', label: '據點戰報', kind: 'secondary', x: 92, y: 770 }),
  button({ var: 'attackBtn', label: '進攻', x: 360, y: 770 }),
]);
