/** One line a gu. Its card, its stars, its talents and its skill follow from it. */
export interface Kind {
  id: number;
  name: string;
  color: number;
  type: number;
  /** The item that activates it. */
  card: number;
  assetsId: number;
  /** Its share of what others of its quality give: attack, both defences, hit points. */
  gains: [att: number, phyDef: number, magDef: number, hp: number];
  skill: string;
  /** What the skill does, with the numbers of its levels. */
  effect: string;
  desc: string;
}

const [SHELL, WING, LEG, SILK] = [1, 2, 3, 4];

type Line = [name: string, color: number, type: number, skill: string, effect: string, desc: string];

const lines: Line[] = [
  ['提燈螢', 3, SHELL, '螢火引路', '身法提升<#o>{10+5}<#n>', '夜裡替人照路，天亮了才想起自己要去哪裡。'],
  ['金背郎', 4, SHELL, '金背護主', '受到的傷害降低<#o>{3+1}%<#n>', '背上那層金是牠自己鍍的，三年才鍍一層。'],
  ['負嶽蠱', 5, SHELL, '背山而行', '生命低於一半時，防禦提升<#o>{12+4}%<#n>', '背上那座小山會下雨，也會積雪。'],
  ['葉底蝶', 3, WING, '一葉障目', '閃避提升<#o>{2+1}%<#n>', '停在樹上便是一片葉子，連樹也分不出來。'],
  ['撲燈蛾', 4, WING, '向火而生', '暴擊傷害提升<#o>{8+4}%<#n>', '牠說燈裡有人等牠，誰勸都不聽。'],
  ['莊周蝶', 5, WING, '栩栩然', '每回合有<#o>{10+3}%<#n>機率免疫控制', '牠睡著的時候，會夢見自己是一個人。'],
  ['銅錢蚰', 3, LEG, '落袋為安', '勝利後獲得的銅錢提升<#o>{4+2}%<#n>', '受了驚便捲成一枚銅錢，常被人撿進錢袋。'],
  ['赤練蚣', 4, LEG, '百足不僵', '首次倒下時恢復<#o>{6+3}%<#n>生命', '一百隻腳各走各的，居然也到得了。'],
  ['燭陰蠱', 5, LEG, '睜眼為晝', '先手時攻擊提升<#o>{10+4}%<#n>', '閉眼是夜，睜眼是晝，打盹的時候就是黃昏。'],
  ['青桑蠶', 3, SILK, '絲絲入扣', '治療效果提升<#o>{5+2}%<#n>', '吃的是桑葉，吐的是渡口往事。'],
  ['織月蛛', 4, SILK, '月下羅網', '敵人身法降低<#o>{6+2}%<#n>', '每夜織一枚月亮，織好了便掛出去。'],
  ['金蠶娘', 5, SILK, '作繭自護', '開戰時獲得相當於生命<#o>{8+3}%<#n>的護盾', '一根金絲牽著兩個人，斷不了，也扯不遠。'],
];

const GAINS: Record<number, Kind['gains']> = {
  [SHELL]: [0.8, 1.3, 1, 1.1],
  [WING]: [1.3, 0.8, 1.1, 0.8],
  [LEG]: [1.2, 1, 0.8, 1],
  [SILK]: [0.9, 0.9, 1.3, 1.2],
};

const [FIRST, FIRST_CARD, FIRST_FIGURE] = [1001, 100100001, 510101];

export const kinds: Kind[] = lines.map(([name, color, type, skill, effect, desc], i) => ({
  id: FIRST + i,
  card: FIRST_CARD + i,
  assetsId: FIRST_FIGURE + i,
  name,
  color,
  type,
  gains: GAINS[type],
  skill,
  effect,
  desc,
}));

export const [FIREFLY, GILDED, MOUNTAIN, LEAF, MOTH, DREAMER, COIN, CENTIPEDE, CANDLE, SILKWORM, MOON, GOLDEN] =
  kinds.map(({ id }) => id);

export const cardOf = (gu: number) => kinds.find(({ id }) => id === gu)!.card;

export const STARS = [1, 2, 3, 4, 5];
export const TALENTS = [1, 2, 3];
export const MUTATIONS = [1, 2];

export const skillOf = ({ id }: Kind, star: number) => 73000 + (id - FIRST) * 100 + star;

export const [COPPER, DEW, MARROW] = [10100011, 34000071, 34000072];

/** The gu mother's figures, one for each stage of her soul. */
export const mothers = [510121, 510122, 510123];
