import { board, iconButton, node, panel, smallButton } from '@/component/layout';
import { TABS } from '../../festivalPage';

const AWARDS = 262;

export default node('View', { width: 720 }, [
  node('Image', { var: 'bg', skin: 'ui/bg/festival/beast_rank.jpg', left: 0, bottom: 0 }),
  node('Sprite', { var: 'playerListView' }),
  iconButton('rule', { var: 'ruleBtn', right: 20, y: 20 }),
  node('Box', { var: 'rankDetailBg', x: 14, bottom: TABS + AWARDS + 26, width: 300, height: 176 }, [
    board({ left: 0, right: 0, top: 0, bottom: 0 }),
    node('Box', { var: 'rankDetailSp', x: 20, y: 14, width: 260, height: 96 }),
    smallButton({ var: 'btnRank', label: '詳細排名', centerX: 0, y: 112, width: 150 }),
  ]),
  node('Box', { var: 'awardBg', x: 14, bottom: TABS + 14, width: 692, height: AWARDS }, [
    panel({ x: 0, y: 0, width: 692, height: AWARDS }),
    node('Box', { var: 'textView', x: 30, y: 22, width: 632, height: 34 }),
    node('Box', { var: 'awardPanel', x: 24, y: 74, width: 644, height: 120 }),
    node('Box', { var: 'countView', x: 30, y: 204, width: 632, height: 34 }),
  ]),
]);
