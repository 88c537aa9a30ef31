import { type RowOf, sheet } from '../../../game/sheet';

const FIGHT = 1;
const PERSON = 5;
const BRANCH_FIGHT = 10;
const EXIT = 7;
const GATHERED = 8;
/** It only stands there, among the people. */
const SCENERY = 30;

const [UP, RIGHT, DOWN_RIGHT, DOWN, DOWN_LEFT, LEFT] = [1, 3, 4, 5, 6, 7];

/** What stands in the scenes. Exits come in pairs, each the other's `pre`. */
export default sheet<RowOf<'pvePoint'>>(
  [
    // 霧燈渡口
    { id: 10010001, name: '往蘆花灘', type: EXIT, scene: 1001, x: 150, y: 1180, dir: LEFT, pre: 10050001 },
    {
      ...{ id: 10010002, name: '秤伯', type: PERSON, scene: 1001, x: 1000, y: 1080, dir: DOWN_RIGHT },
      ...{ assets: 110108, dialogues: [1001000201] },
    },
    {
      ...{ id: 10010003, name: '阿蒲', type: PERSON, scene: 1001, x: 560, y: 980, dir: DOWN_RIGHT },
      ...{ assets: 110104, dialogues: [1001000301] },
    },
    {
      ...{ id: 10010004, name: '鵝賬房', type: PERSON, scene: 1001, x: 1480, y: 1010, dir: DOWN_LEFT },
      ...{ assets: 110107, dialogues: [1001000401] },
    },
    { id: 10010005, name: '後岸小路', type: EXIT, scene: 1001, x: 1660, y: 450, dir: UP, pre: 10050002 },
    ...[
      { id: 10010006, assets: 610106, dialogues: [1001000601] },
      { id: 10010007, assets: 610107, dialogues: [1001000701], hide: true },
    ].map((lamp) => ({
      ...lamp,
      name: '霧燈',
      type: SCENERY,
      scene: 1001,
      x: 1150,
      y: 1352,
      dir: DOWN,
      hideName: true,
    })),

    // 蘆花灘
    { id: 10050001, name: '往霧燈渡口', type: EXIT, scene: 1005, x: 2450, y: 1240, dir: RIGHT, pre: 10010001 },
    { id: 10050002, name: '往渡口後岸', type: EXIT, scene: 1005, x: 1300, y: 1680, dir: DOWN, pre: 10010005 },
    {
      ...{ id: 10050021, name: '偷油鼬', type: FIGHT, scene: 1005, x: 640, y: 620, dir: DOWN_RIGHT, level: 1 },
      ...{
        order: 1,
        assets: 410102,
        strengthen: 1,
        guardType: 1,
        warriors: [201, 202],
        fightBeforeGuide: 1,
        guidePos: 4,
      },
    },
    ...[
      { id: 10050031, x: 1980, y: 1420, tipInfo: '一把。蘆芯要趁露水沒乾時割。' },
      { id: 10050032, x: 1560, y: 1380, tipInfo: '兩把。指頭上有一點甜味。' },
      { id: 10050033, x: 1080, y: 1420, tipInfo: '三把，夠捻一根燈芯了。' },
    ].map((reed) => ({
      ...{ ...reed, name: '老蘆葦', type: GATHERED, scene: 1005, dir: DOWN_RIGHT, assets: 610108 },
      ...{ collectAction: 1, showTip: true },
    })),
    {
      ...{ id: 10050041, name: '撕頁獺', type: BRANCH_FIGHT, scene: 1005, x: 420, y: 1380, dir: DOWN_RIGHT, level: 1 },
      ...{ assets: 420103, questId: 20000010, warriors: [211, 202], hide: true },
    },

    // 石磨谷
    {
      ...{ id: 10080002, name: '石七', type: PERSON, scene: 1008, x: 620, y: 1500, dir: DOWN_RIGHT, level: 1 },
      ...{ assets: 110105, dialogues: [1008000201], warriors: [215] },
    },
    {
      ...{ id: 10080021, name: '空殼燈', type: FIGHT, scene: 1008, x: 1080, y: 760, dir: DOWN_RIGHT, level: 2 },
      ...{ order: 2, assets: 440101, strengthen: 1, warriors: [221, 221] },
    },
    {
      ...{ id: 10080022, name: '空殼燈', type: FIGHT, scene: 1008, x: 2050, y: 820, dir: DOWN_LEFT, level: 2 },
      ...{ order: 3, assets: 440102, strengthen: 1, warriors: [221, 221] },
      ...{ formationLimit: 3, limitPosList: [6, 7, 8], succDesc: '<#c>十回合內<#n>取勝，\n且無人陣亡' },
    },
    {
      ...{ id: 10080023, name: '磨影', type: FIGHT, scene: 1008, x: 2480, y: 1500, dir: DOWN_LEFT, level: 3 },
      ...{ order: 4, assets: 440107, strengthen: 1, pre: 10080022, warriors: [231, 221] },
      succDesc: '<#c>二十回合內<#n>擊倒磨影',
    },
  ],
  {
    scene: 'pveScene',
    assets: 'assets',
    pre: 'pvePoint',
    warriors: 'pveWarrior',
    questId: 'quests',
    collectAction: 'collectAction',
    dialogues: 'dialogue',
  },
);
