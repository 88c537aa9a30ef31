/** The floors of the trial tower, from which all sheets about them follow. */
import type { Goods } from '../../game/sheet';
import type { Guard } from './guards';

export const TOWER = 101;
/** What the last guard of the second level says when he is beaten. */
export const LEVEL_PASSED = 2900000101;
const FLOORS = 12;
const [JADE, TOWER_JADE, COPPER, STONE] = [10100001, 10100041, 10100011, 32400011];
const FIRST_POINT = 29_000_000;
/** A boss waits on each of these floors of a level. */
const BOSSES = [6, 12];

type Sentry = [name: string, figure: number, keyword: string];

interface Level {
  name: string;
  /** The server's day on which it opens. */
  openDay: number;
  /** Of whoever guards its first floor. */
  firstLevel: number;
  produce: number;
  dialogue?: number;
  guards: Sentry[];
  /** Those of the sixth and the last floor. */
  bosses: [Sentry, Sentry];
}

const levels: Level[] = [
  {
    name: '門派試煉',
    openDay: 1,
    firstLevel: 3,
    produce: 40,
    guards: [
      ['守門弟子', 110121, '不報師門，不得上樓'],
      ['掃階弟子', 110128, '掃帚也是兵器'],
      ['試劍弟子', 110133, '先接三劍，再問姓名'],
    ],
    bosses: [
      ['執法師兄', 110124, '門規第一條：站穩'],
      ['代掌門', 110137, '放你下山，先過我這關'],
    ],
  },
  {
    name: '霧嶺秘境第1層',
    openDay: 1,
    firstLevel: 20,
    produce: 80,
    dialogue: LEVEL_PASSED,
    guards: [
      ['霧中鼬', 410103, '霧裡有東西在舔燈'],
      ['纏枝蛇', 420102, '看似樹藤，其實會動'],
      ['吐絲客', 430103, '別碰那些發亮的線'],
    ],
    bosses: [
      ['踞石怪', 410107, '石頭睜開了眼睛'],
      ['守霧人', 440106, '霧是他一口一口呼出來的'],
    ],
  },
  {
    name: '霧嶺秘境第2層',
    openDay: 20,
    firstLevel: 44,
    produce: 130,
    guards: [
      ['迷路魂', 440102, '他也在找下山的路'],
      ['嚙骨獸', 410109, '腳下踩著的不是石子'],
      ['寒潭蛇', 420107, '水面沒有倒影'],
    ],
    bosses: [
      ['織夜娘', 430106, '她把月光織成了網'],
      ['無面將', 440109, '面具下面還是面具'],
    ],
  },
  {
    name: '霧嶺秘境第3層',
    openDay: 45,
    firstLevel: 68,
    produce: 200,
    guards: [
      ['吞燈獸', 410106, '最後一盞燈也滅了'],
      ['墨鱗', 420109, '鱗片落地成字'],
      ['千足影', 430109, '數不清的腳步聲'],
    ],
    bosses: [
      ['嶺主', 420110, '整座山嶺是牠的背'],
      ['秘境之主', 440110, '等你的人，一直坐在最高處'],
    ],
  },
];

export interface Floor {
  id: number;
  floor: number;
  /** The row of its level. */
  level: number;
  keyword: string;
  boss: boolean;
  award: Goods[];
  guard: Guard;
}

export const floors: Floor[] = levels.flatMap(({ firstLevel, guards, bosses }, level) =>
  Array.from({ length: FLOORS }, (_, i): Floor => {
    const floor = i + 1;
    const id = level * FLOORS + floor;
    const boss = BOSSES.includes(floor);
    const award = [
      { id: TOWER_JADE, num: (boss ? 40 : 12) * (level + 1) },
      { id: COPPER, num: 500 * id },
    ];
    if (boss) award.push({ id: STONE, num: 2 * (level + 1) });
    const [name, figure, keyword] = boss ? bosses[BOSSES.indexOf(floor)] : guards[i % guards.length];
    const guard = { point: FIRST_POINT + id, name, figure, level: firstLevel + 2 * i, men: Math.floor(i / 3) };
    return { id, floor, level: level + 1, keyword, boss, award, guard };
  }),
);

export const floorOf = (id: number): Floor | undefined => floors[id - 1];

export const levelRows = levels.map(({ name, openDay, produce, dialogue = 0 }, level) => ({
  id: level + 1,
  level,
  name,
  openDayLimit: openDay,
  awardNum: produce,
  dialogueId: dialogue,
}));

/** What the half and the whole of each level bring once. */
export const floorAwards = floors
  .filter(({ boss }) => boss)
  .map(({ id, level }, i) => ({
    id: i + 1,
    tower: TOWER,
    point: id,
    award: [
      { id: JADE, num: 50 * level },
      { id: TOWER_JADE, num: 100 * level },
      { id: STONE, num: 5 * (i + 1) },
    ],
  }));
