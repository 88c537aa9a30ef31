import { barButton, gold, iconButton, ink, node, onDark, plate, scrollPanel, title } from '@/component/layout';
import { FOOT } from '../../layoutParts';
import { sky } from '../layoutParts';

const HEAD = 84;

const cloud = <const Var extends string>(name: Var, nth: number, x: number, y: number, alpha: number) =>
  node('Image', { var: name, skin: `ui/bg/trial_cloud_${nth}.png`, x, y, alpha });

const entry = <const Var extends string>(name: Var, thing: string, label: string, y: number) =>
  barButton({
    var: name,
    skin: `ui/arena/entry_${thing}.png`,
    label,
    right: 0,
    y,
    labelColors: onDark.text,
    labelStroke: 4,
    labelStrokeColor: ink[900],
  });

/** A tower between drifting clouds. */
export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  sky('ui/bg/resonate_tower.jpg'),
  cloud('cloud1', 1, 30, 300, 0.7),
  cloud('cloud2', 2, 420, 620, 0.8),
  scrollPanel({ var: 'pointPanel', keepsMiddle: true, left: 0, right: 0, top: HEAD, bottom: FOOT }),
  cloud('cloud3', 1, 260, 900, 0.6),
  cloud('cloud4', 2, 560, 470, 0.5),
  node('Box', { var: 'titleBg', x: 18, y: HEAD + 14, width: 266, height: 62 }, [
    plate({ left: 0, right: 0, top: 0, bottom: 0 }),
    title({ var: 'floorLabel', color: gold[100], fontSize: 28, centerX: 0, height: 62 }),
  ]),
  node('Box', { right: 4, y: HEAD + 10, width: 124, height: 400 }, [
    entry('btnAward', 'box', '層獎勵', 0),
    entry('btnFormation', 'flag', '佈陣', 102),
    entry('btnRank', 'podium', '排行', 204),
    iconButton('rule', { var: 'ruleBtn', x: 37, y: 312 }),
  ]),
]);
