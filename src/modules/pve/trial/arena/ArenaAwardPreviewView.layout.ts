import { gold, label, list, node, onDark, onPaper, popupFrame, title, veil } from '@/component/layout';

export default popupFrame({ title: '獎勵預覽', mark: '賞', height: 1060 }, [
  node('Image', { skin: 'ui/bg/arena_tier.png', x: 24, y: 56, width: 624, height: 210 }),
  node('Sprite', { var: 'badgeBox', x: 194, y: 172 }),
  veil({ x: 330, y: 86, width: 230, height: 150 }),
  title({ var: 'tierLabel', fontSize: 30, color: gold[100], align: 'center', x: 330, y: 96, width: 230, height: 44 }),
  label({
    var: 'rankTitle',
    fontSize: 20,
    color: onDark.soft,
    align: 'center',
    x: 330,
    y: 140,
    width: 230,
    height: 30,
  }),
  title({
    var: 'rankLabel',
    fontSize: 44,
    color: onDark.number,
    align: 'center',
    x: 330,
    y: 170,
    width: 230,
    height: 56,
  }),
  node('Box', { var: 'tabBox', x: 106, y: 280, width: 460, height: 54 }),
  node('Box', { var: 'listBox', x: 22, width: 628, top: 340, bottom: 44 }, [
    label({ var: 'tipLabel', fontSize: 20, color: onPaper.number, centerX: 0, y: 0, height: 36 }),
    list({ var: 'awardList', left: 0, right: 0, top: 40, bottom: 0, spaceY: 8, margin: '2,2,2,2' }),
  ]),
]);
