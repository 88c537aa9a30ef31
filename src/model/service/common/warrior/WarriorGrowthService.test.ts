import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { CallLater } from '@/utils/CallLater';
import { meetHeroes } from '../../../../../test/meetHeroes';
import { ResonateService } from './ResonateService';
import { SkillService } from './SkillService';
import { WarriorGrowthService } from './WarriorGrowthService';

const PROTAGONIST = 101;
const [INK, PAPER] = [221, 213];
const INK_FORM = 22101;
const INK_SECOND_FORM = 22102;

const { warriorData, featureData, resonateTroughData } = GameData;
const hero = (id: number) => warriorData.getWarrior(id)!;
const tips = (id: number) => featureData.getFeature(id).displayTipNum;

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

describe('red dots', () => {
  const STAR_SAND = 34000020;
  const AWAKENING = 34000021;
  const COPPER = 10100011;
  const PIECES = 70300221;
  const PILL = 32000003;
  const skills = [1, 2].map((place) => ({ awakenSkillId: INK_FORM * 10 + 1 + place, level: 1 }));
  const awakened = { star: 10, starStep: 10, startAwaken: true };

  const STAR = Warrior.FLAG_STAR_UPGRADE;
  const AWAKEN = Warrior.FLAG_AWAKEN_UPGRADE;
  const SKILL = Warrior.FLAG_AWAKEN_SKILL_UPGRADE;

  /** One hero, with a form and a bag of our choice. */
  async function alone(form: object, goods: Record<number, number>, lineup = [INK]) {
    await meetHeroes(WarriorGrowthService);
    const items = Object.entries(goods).map(([id, num], i) => ({
      id: i + 1,
      templateId: Number(id),
      num,
      packIndex: GameConfig.getItemTemplate(id)!.getItemCategoryTemplate().packIndex,
    }));
    GameData.itemData.setItems(items);
    warriorData.setWarriors([
      { templateId: PROTAGONIST, level: 60 },
      { templateId: INK, level: 10, formList: [{ templateId: INK_FORM, actived: true, ...form }] },
    ]);
    warriorData.setLineup(lineup);
    Facade.initializeServices();
    while (CallLater.list.length) CallLater.run();
    return warriorData.getWarrior(INK)!;
  }

  it.each([
    ['a step of the star', { star: 3 }, { [STAR_SAND]: 3 }, STAR, 1],
    ['nothing while sand is short', { star: 3 }, { [STAR_SAND]: 2, [COPPER]: 9999, [PIECES]: 99 }, 0, 0],
    ['the next star after the last step', { star: 3, starStep: 10 }, { [COPPER]: 4000, [PIECES]: 40 }, STAR, 1],
    ['the begin of the awakening', { star: 10, starStep: 10 }, {}, AWAKEN, 1],
    [
      'a fire, but no skill before the last stage',
      { ...awakened, awakenSkillVOList: skills },
      { [AWAKENING]: 49 },
      AWAKEN,
      1,
    ],
    ['every skill after it', { ...awakened, awakenStage: 3, awakenSkillVOList: skills }, { [AWAKENING]: 20 }, SKILL, 2],
  ])('mark %s', async (_, form, goods, flags, count) => {
    const hero = await alone(form, goods);
    expect([hero.flags & (STAR | AWAKEN | SKILL), tips(10040103)]).toEqual([flags, count]);
  });

  it('count heroes of the lineup, and forms of all', async () => {
    const goods = { [STAR_SAND]: 3, [PILL]: 99, [GameConfig.getWarriorFormTemplate(INK_SECOND_FORM)!.card]: 1 };
    const hero = await alone({ star: 3 }, goods, []);
    const marks = STAR | Warrior.FLAG_LEVEL_UPGRADE | Warrior.FLAG_ACTIVE_FORM;
    expect(hero.flags & marks).toBe(marks);
    expect([10040103, 1004010101, 1004010104].map(tips)).toEqual([0, 0, 1]);
    expect([warriorData.getWarriorPhoto(INK_FORM)!.hasFlag(1), tips(100403)]).toEqual([true, 1]);
  });

  it('stay as they were while their feature is closed', async () => {
    const hero = await alone({ star: 3 }, { [STAR_SAND]: 3 });
    featureData.disabledFeatures = [10040103];
    featureData.openFeatureList();
    GameData.itemData.setItems([]);
    Facade.getService(WarriorGrowthService).checkWarriorStar();
    while (CallLater.list.length) CallLater.run();
    expect(hero.hasFlag(STAR)).toBe(true);
  });

  it('are worked out once for many answers', async () => {
    const { answer } = await meetHeroes(WarriorGrowthService);
    const service = Facade.getService(WarriorGrowthService);
    const check = vi.spyOn(service as any, 'doCheckWarriorStar');
    for (let i = 0; i < 5; i++) answer(2802, { templateId: INK, level: 50 });
    answer(2803, [{ templateId: INK, level: 51 }]);
    expect(CallLater.list.filter(({ caller }) => caller === service)).toHaveLength(1);
    expect([check.mock.calls.length, warriorData.getWarrior(INK)!.level]).toEqual([0, 51]);
  });
});

describe('an answer may leave out what is 0', () => {
  const form = () => hero(INK).getForm();
  const trough = () => resonateTroughData.getResonateTroughById(1)!;
  const skill = () => GameData.majorSkillData.getMajorSkill(110002)!;
  it.each<[what: string, code: number, before: () => object, answer: object, read: () => unknown]>([
    ['experience after a level', 2804, () => hero(INK), { templateId: INK, level: 50 }, () => hero(INK).exp],
    ['talent', 2821, () => hero(INK), { templateId: INK, talentLevel: 9 }, () => hero(INK).talentExp],
    ['the place of a skill', 2503, skill, [{ skillId: 110002 }], () => skill().pos],
    ['the fires of a new stage', 2873, form, { templateId: 22101, awakenStage: 1 }, () => form().awakenLevel],
    ['the nodes of a new level', 44510, form, { formId: 22101, gasLevel: 1 }, () => form().gasStage],
    ['who stands in a slot', 44465, trough, { templateId: 1 }, () => trough().warriorId],
  ])('%s', async (_, code, before, answer, read) => {
    const game = await meetHeroes(SkillService, ResonateService, WarriorGrowthService);
    Object.assign(before(), { exp: 9, talentExp: 9, awakenLevel: 9, gasStage: 9, pos: 2, warriorId: PAPER });
    game.answer(code, answer);
    expect(read()).toBe(0);
  });
});

it.each([
  [2870, 'upgradeAwakenLevel'],
  [2873, 'upgradeAwakenStage'],
])('goes on after an empty answer %i', async (code, method) => {
  const { answer, notices } = await meetHeroes(WarriorGrowthService);
  answer(code, null);
  expect(notices).toContainEqual(['REQUEST_REFUSED', { object: 'warriorRO', method, text: '' }]);
});
