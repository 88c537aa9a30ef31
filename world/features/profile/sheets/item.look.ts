import { type RowOf, sheet } from '../../../game/sheet';

type Row = RowOf<'item'>;

const heads = ['燈下客', '江上客', '山中客', '雪中客', '醉客', '書生', '俠女', '道人'];
const frames = ['', '青竹框', '流霞框', '霜月框', '赤焰框', '金鱗框', '渡口框', '星河框'];
const sources: Record<number, string[]> = { 7: ['2#節慶活動', '2#節慶兌換'] };

/** What decorates the player's head. `target` is the head or the frame that it stands for. */
export default sheet<Row>([
  ...heads.map(
    (name, i): Row => ({
      id: 31910001 + i,
      name: `${name}頭像`,
      color: 3,
      category: 319,
      icon: `head_${31910001 + i}`,
      target: 31910001 + i,
      desc: '換一張臉行走江湖。',
    }),
  ),
  ...frames.flatMap((name, i): Row[] => {
    if (!name) return [];
    const path = sources[i + 1];
    const frame = { color: 4, category: 319, icon: `frame_${1001 + i}`, target: 1001 + i };
    return [
      { id: 31900001 + i, name, desc: '可用七天的頭像框。', path: path ?? ['2#節慶活動'], ...frame },
      { id: 31920001 + i, name: `${name}·永久`, desc: '永久有效的頭像框。', path, ...frame },
    ];
  }),
  {
    id: 31920001,
    name: '初始頭像框·永久',
    color: 2,
    category: 319,
    icon: 'frame_1001',
    target: 1001,
    desc: '人人都有的頭像框。',
  },
]);
