import { mothers } from './kinds';

/** A wild gu mother, and where she stands. Everybody meets the same ones on the same day. */
export interface RumorKind {
  id: number;
  name: string;
  color: number;
  hide: boolean;
  desc: string;
  /** What she says, and what the player answers. */
  talk: [line: string, answer: string];
  assetsId: number;
  scene: number;
  x: number;
  y: number;
}

type Line = [name: string, color: number, scene: number, x: number, y: number, desc: string, talk: RumorKind['talk']];

/** Players' ids, points and things lie elsewhere. The id of a hidden one is that of its prompt, too. */
const [KNOWN, HIDDEN] = [7101, 7201];

const known: Line[] = [
  [
    '燈油蠱母',
    3,
    1001,
    860,
    1160,
    '渡口的燈油又少了一口，油碗邊落著紫色的鱗粉。',
    ['油是我喝的。我只喝影子那一半。', '那燈怎麼還亮著？'],
  ],
  [
    '蘆根蠱母',
    3,
    1005,
    1960,
    1180,
    '蘆花灘的老蘆葦一夜之間全朝南彎了腰。',
    ['它們不是怕風，是在聽我孩子說話。', '你的孩子說了什麼？'],
  ],
  [
    '石磨蠱母',
    4,
    1008,
    1180,
    1500,
    '石磨谷的磨盤半夜自己轉，磨出來的粉會發光。',
    ['一圈磨一個夢。你的夢要粗的還是細的？', '細一點，好入睡。'],
  ],
  [
    '潮音蠱母',
    3,
    1001,
    1225,
    1150,
    '退潮以後，木樁上多了一排小小的繭。',
    ['繭裡裝的是潮聲，漲潮時還要還的。', '我替你看著。'],
  ],
  [
    '霜羽蠱母',
    4,
    1005,
    700,
    1350,
    '蘆花灘上有一片蘆花，過了清晨還不肯化霜。',
    ['那不是霜，是我換下來的衣裳。', '真好看。'],
  ],
  [
    '穗下蠱母',
    4,
    1008,
    605,
    1730,
    '谷口的稻草人多了一對觸鬚，鳥兒反倒不怕它了。',
    ['它站累了，我替它站一會兒。', '你真好心。'],
  ],
];
const hidden: Line[] = [
  [
    '半夢蠱母',
    5,
    1008,
    2200,
    1600,
    '沒有人說得清在哪裡見過她，只記得醒來時手心有金粉。',
    ['你醒著，還是夢著？', '見到你以前，我以為是醒著。'],
  ],
  ['無名蠱母', 5, 1005, 2200, 1450, '她沒有名字，所以傳聞裡也找不到她。', ['你叫我一聲，我便有名字了。', '那……早安？']],
];

const kindsFrom = (first: number, hide: boolean, lines: Line[]): RumorKind[] =>
  lines.map(([name, color, scene, x, y, desc, talk], i) => ({
    id: first + i,
    name,
    color,
    hide,
    desc,
    talk,
    scene,
    x,
    y,
    assetsId: mothers[color - 3],
  }));

export const knownRumors = kindsFrom(KNOWN, false, known);
export const hiddenRumors = kindsFrom(HIDDEN, true, hidden);
export const rumorKinds = [...knownRumors, ...hiddenRumors];

export const dialogueOf = ({ id }: RumorKind) => 100_217_0000 + id;
