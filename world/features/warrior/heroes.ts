/** A hero in one of his forms, as the sheets need him. */
export interface HeroForm {
  id: number;
  warriorId: number;
  /** Of the hero, and of him in this form. */
  hero: string;
  name: string;
  color: number;
  element: number;
  race: number;
  role: number;
  magic: boolean;
  /** His strongest skill. */
  skill: string;
  assets: number;
}

const METAL = 1;
const WOOD = 2;
const WATER = 3;
const FIRE = 4;
const EARTH = 5;

const HUMAN = 1;
const DEMON = 2;
const SPIRIT = 3;

/** Who strikes, who stands in front, who helps. */
const STRIKER = 1;
const GUARD = 2;
const HELPER = 3;

const GREEN = 2;
const BLUE = 3;
const PURPLE = 4;
const ORANGE = 5;
const RED = 6;

export const PROTAGONIST = 101;

type Form = [title: string, color: number, element: number, skill: string];
type Hero = [id: number, name: string, race: number, role: number, magic: 0 | 1, ...forms: Form[]];

/** Everybody who can join the player, one line each. The first form is the one in which he comes. */
export const heroes: Hero[] = [
  [
    101,
    '主角',
    HUMAN,
    STRIKER,
    0,
    ['布衣', ORANGE, METAL, '一葦斬'],
    ['青鋒', ORANGE, WATER, '渡江劍'],
    ['墨袍', RED, FIRE, '霽山焰斬'],
  ],
  [201, '阿蒲', HUMAN, HELPER, 1, ['渡口', GREEN, WOOD, '蒲葉護身']],
  [202, '石七', HUMAN, GUARD, 0, ['守更', GREEN, EARTH, '石敢當盾']],
  [203, '老刀', HUMAN, STRIKER, 0, ['殘刃', GREEN, METAL, '捲刃斬']],
  [204, '鵝帳房', DEMON, HELPER, 0, ['撥珠', BLUE, METAL, '算盤護帳']],
  [205, '秤伯', HUMAN, GUARD, 0, ['老秤', BLUE, EARTH, '千斤破']],
  [206, '柳三更', HUMAN, STRIKER, 0, ['夜行', BLUE, WOOD, '更深影斬']],
  [207, '白鷺生', HUMAN, STRIKER, 1, ['踏雪', BLUE, WATER, '鷺羽飛霜']],
  [208, '青螺', SPIRIT, HELPER, 1, ['聽潮', BLUE, WATER, '潮聲療心']],
  [209, '樵隱', HUMAN, GUARD, 0, ['問樵', BLUE, WOOD, '伐木破風']],
  [210, '鐵梨', HUMAN, STRIKER, 0, ['開山', BLUE, EARTH, '開山拳']],
  [211, '沈無聲', HUMAN, STRIKER, 1, ['聽雨', PURPLE, WATER, '無聲雨針']],
  [212, '燈娘', SPIRIT, HELPER, 1, ['提燈', PURPLE, FIRE, '燈火療魂']],
  [213, '紙衣', SPIRIT, STRIKER, 0, ['剪影', PURPLE, METAL, '紙影千刀']],
  [214, '裴長風', HUMAN, STRIKER, 0, ['破陣', PURPLE, METAL, '長風破陣']],
  [215, '胡不語', HUMAN, GUARD, 0, ['啞鈴', PURPLE, FIRE, '不語怒拳']],
  [216, '葉下珠', HUMAN, HELPER, 1, ['採藥', PURPLE, WOOD, '百草療傷']],
  [217, '燕歸遲', HUMAN, STRIKER, 0, ['剪燕', PURPLE, WOOD, '歸燕飛箭']],
  [218, '半卷', SPIRIT, STRIKER, 1, ['藏書', PURPLE, EARTH, '殘卷咒文']],
  [219, '渡鴉', DEMON, STRIKER, 0, ['夜渡', PURPLE, WATER, '鴉影夜殺']],
  [220, '蓑衣客', HUMAN, GUARD, 0, ['獨釣', PURPLE, WATER, '寒江鎖縛']],
  [221, '墨君', DEMON, STRIKER, 1, ['潑墨', ORANGE, WATER, '潑墨蝕心'], ['驚濤', RED, WATER, '墨海驚濤']],
  [222, '霜娘子', SPIRIT, STRIKER, 1, ['凝霜', ORANGE, WATER, '一夜霜天'], ['融雪', ORANGE, FIRE, '雪融焰起']],
  [223, '藺千山', HUMAN, GUARD, 0, ['負山', ORANGE, EARTH, '千山鎮魂'], ['移嶽', RED, EARTH, '移嶽裂地']],
  [224, '朱砂', SPIRIT, STRIKER, 1, ['點睛', ORANGE, FIRE, '朱筆點睛']],
  [225, '謝停雲', HUMAN, STRIKER, 0, ['停雲', ORANGE, METAL, '停雲一劍'], ['歸鞘', RED, METAL, '無鞘劍意']],
  [226, '九娘', DEMON, STRIKER, 1, ['狐火', ORANGE, FIRE, '九尾狐焰']],
  [227, '厲青鋒', HUMAN, STRIKER, 0, ['出鞘', ORANGE, METAL, '青鋒十三斬']],
  [228, '蓮生', SPIRIT, HELPER, 1, ['渡厄', ORANGE, WOOD, '蓮心渡厄療']],
  [229, '紅線', HUMAN, HELPER, 1, ['結緣', ORANGE, FIRE, '紅線縛緣']],
  [230, '玄機', HUMAN, STRIKER, 1, ['觀星', RED, WATER, '七星落雷'], ['推命', RED, METAL, '星盤裂天']],
  [231, '霽山君', SPIRIT, GUARD, 0, ['霽雪', RED, EARTH, '霽山護靈']],
  [
    232,
    '長明',
    SPIRIT,
    STRIKER,
    1,
    ['照夜', RED, FIRE, '長明不滅焰'],
    ['守歲', ORANGE, WOOD, '守歲燭影'],
    ['河燈', ORANGE, WATER, '河燈引魂'],
    ['烽燧', RED, EARTH, '烽燧連天火'],
    ['破曉', RED, METAL, '破曉金烏斬'],
  ],
  [5101, '鶴歸', HUMAN, STRIKER, 0, ['守盟', ORANGE, WOOD, '鶴唳九皋']],
  [510, '照影', SPIRIT, STRIKER, 1, ['臨鏡', RED, WATER, '鏡湖照影劍']],
];

const FIRST_FIGURE = 110101;

/** The first recharge and the first pool know these forms by their numbers, which therefore don't follow from their heroes'. */
const KNOWN_FORMS: Record<number, number> = { 229: 41020, 510: 51040 };

export const isFirstForm = (id: number) => id % 100 === 1 || Object.values(KNOWN_FORMS).includes(id);

const WOMEN = [201, 208, 210, 212, 213, 216, 222, 224, 226, 228, 229];

/** 1 a man, 2 a woman. */
export const sexOf = (warriorId: number) => (WOMEN.includes(warriorId) ? 2 : 1);

export const forms: HeroForm[] = heroes
  .flatMap(([warriorId, hero, race, role, magic, ...own]) =>
    own.map(([title, color, element, skill], i) => ({
      id: KNOWN_FORMS[warriorId] ?? warriorId * 100 + i + 1,
      warriorId,
      hero,
      name: `${hero}·${title}`,
      color,
      element,
      race,
      role,
      magic: magic === 1,
      skill,
    })),
  )
  .map((form, i) => ({ ...form, assets: FIRST_FIGURE + i }));

/** The form in which each hero comes. */
export const firstForms = forms.filter(({ id }) => isFirstForm(id));

/** Whom a practised role has, and who of them stands in the lineup. */
export const firstWarriors = [PROTAGONIST, 221, 223, 216, 213, 201, 202, 204, 205, 206, 211, 212, 225];
export const firstLineup = firstWarriors.slice(0, 5);

/** Item ids that follow from those of heroes and forms. */
export const cardOf = (warriorId: number) => 50100000 + warriorId;
export const formCardOf = (formId: number) => 50200000 + formId;
/** Pieces of a hero belong to his first form; the protagonist's serve all of his. */
export const fragmentOf = ({ id, warriorId }: { id: number; warriorId: number }) => {
  if (warriorId === PROTAGONIST) return 70300001;
  return isFirstForm(id) ? 70300000 + warriorId : 70500000 + id;
};

/** The strongest skill of a form. */
export const finalSkillOf = (formId: number) => formId * 10 + 1;
