import { describe, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { beginFight, currentFight, openFight, skipFight } from '../../../../../world/features/fight/fights';
import { playGame } from '../../../../../world/playGame';
import { SkillService } from './SkillService';
import { WarriorService } from './WarriorService';

const [BASE, THRUST, HEAL, SHIELD, STAR] = [110001, 110002, 120001, 120002, 160001];
const [PAGE, SCORE] = [34000351, 34000352];

const { majorSkillData, teamSkillData, warriorData, featureData } = GameData;
const service = () => Facade.getService(SkillService);
const skill = (id: number) => majorSkillData.getMajorSkill(id)!;
const worn = () => majorSkillData.getSkillEquipListByType(1).map((slot) => slot.skill?.skillId ?? 0);
const dot = (id: number) => featureData.getFeature(id).displayTipNum;

const start = (account = 'player') => playGame(account, ItemService, WarriorService, FightService, SkillService);
type Game = Awaited<ReturnType<typeof start>>;

/** Wins a fight on the server, and gives the buttons that the protagonist had in it. */
async function win({ world, player, settle }: Game): Promise<number[]> {
  await world.step(() => {
    openFight(player, 14, 10050041, { enemies: [{ id: 9, templateId: 101, type: 2, pos: 1, fc: 1, hp: 1, maxHp: 1 }] });
    beginFight(player);
    if (currentFight(player)!.actions.at(-1)!.op !== 21) skipFight(player);
  });
  await settle();
  const protagonist = currentFight(player)!.data.attacker.warriorList!.find(({ templateId }) => templateId === 101);
  return protagonist!.skillList!.map(({ skillId }) => skillId);
}

describe("the protagonist's skills", () => {
  it('are learnt and raised once for a double tap, and the dots follow', async () => {
    const game = await start();
    // One to learn, one to raise, and an empty position of each kind.
    expect([dot(FeatureId.MAJOR_SKILLS), ...majorSkillData.titleList.map(({ tipNum }) => tipNum)]).toEqual([4, 3, 1]);
    for (let taps = 0; taps < 2; taps++) {
      service().learnSkill(HEAL);
      service().upgradeSkill(THRUST, true);
    }
    await game.settle();
    expect([game.player.bag.count(PAGE), dot(FeatureId.MAJOR_SKILLS)]).toEqual([50 - 3 - 9, 2]);
    await game.logInAnew();
    expect([skill(HEAL).level, skill(THRUST).level, skill(THRUST).exp]).toEqual([1, 3, 0]);
  });

  it.each([
    ['one that is ready', THRUST, {}, true],
    ['proficiency', BASE, {}, false],
    ['the level', 160002, {}, false],
    ['a star', 210003, {}, false],
    ['the cost', THRUST, { id: PAGE, num: 42 }, false],
    ['a teacher', SHIELD, {}, false],
  ])('know what they need: %s', async (_need, id, taken, may) => {
    const game = await start();
    if ('id' in taken) game.player.bag.take([taken]);
    await game.settle();
    expect([skill(id).isMayLearn(), skill(id).hasFlag(1)]).toEqual([may, may]);
  });

  it('give way to one another, but never leave the first position empty', async () => {
    const game = await start();
    const wear = async (id: number, pos: number) => {
      service().equipSkill(id, pos);
      await game.settle();
      return worn();
    };
    expect(await wear(THRUST, 2)).toEqual([BASE, THRUST, 0, 0]);
    expect(skill(STAR).pos).toBe(0);
    expect(await wear(BASE, 3)).toEqual([BASE, THRUST, 0, 0]);
    expect(await wear(STAR, 4)).toEqual([BASE, THRUST, 0, 0]);
    expect(await wear(BASE, 2)).toEqual([THRUST, BASE, 0, 0]);
    service().unequipSkill(BASE);
    service().unequipSkill(THRUST);
    await game.settle();
    expect(worn()).toEqual([THRUST, 0, 0, 0]);
  });

  it('go into a fight with the team skills in use, and grow by a victory', async () => {
    const game = await start();
    service().equipSkill(110003, 3);
    service().learnTeamSkill(100002, 2);
    await game.settle();
    expect(await win(game)).toEqual([BASE, 101011, 110003, 100002]);
    expect([skill(BASE).exp, skill(110003).exp, skill(210001).exp, skill(210002).exp]).toEqual([50, 20, 30, 0]);
    expect(teamSkillData.skillMap[100002].exp).toBe(10);
  });

  it('include one that is bound to the star, is another in each form, and bears no dot', async () => {
    const game = await start('new');
    expect(worn()).toEqual([BASE, 0, 0, 0]);
    await game.press('skillRO', '專屬絕技 (等級)', '1');
    expect(majorSkillData.skillList.flatMap((one) => (one.isLearn() ? one.skillId : []))).toEqual([BASE, STAR]);
    const major = warriorData.getMajorWarrior();
    major.formId = 10102;
    major.getForm().star = 4;
    major.update();
    await game.settle();
    expect([skill(STAR).getTemplate().name, skill(STAR).isMayLearn(), dot(FeatureId.MAJOR_SKILLS)]).toEqual([
      '渡江劍',
      true,
      0,
    ]);
  });

  it.each([
    ['a taught one with notice', { skillId: SHIELD, level: 1, notify: true }, true],
    ['not without notice', { skillId: SHIELD, level: 1 }, false],
    ['not one that he studies', { skillId: HEAL, level: 1, notify: true }, false],
  ])('are announced: %s', async (_case, record, isShown) => {
    const game = await start();
    game.opened.length = 0;
    game.answer(2501, record);
    expect(game.opened).toEqual([]);
    clock.advance(400);
    expect(game.opened.map(([command]) => command)).toEqual(isShown ? ['MajorSkillLearnCmd'] : []);
  });
});

it('unlocks and raises team skills by a group that is fit for it', async () => {
  const game = await start();
  const { 100001: first, 100002: second } = teamSkillData.skillMap;
  expect([dot(FeatureId.TEAM_SKILLS), first.isUse(), second.isUse()]).toEqual([2, false, false]);
  service().learnTeamSkill(100002, 1);
  service().upgradeTeamSkill(100001, 1);
  await game.settle();
  expect(game.shown('TipsView.showAlert').flat()).toEqual(['尚未招募該夥伴', '星級不足']);
  for (let taps = 0; taps < 2; taps++) {
    service().learnTeamSkill(100002, 2);
    service().upgradeTeamSkill(100001, 2);
  }
  await game.settle();
  expect([first.level, second.level, second.isUse(), dot(FeatureId.TEAM_SKILLS)]).toEqual([2, 1, true, 0]);
  expect(game.player.bag.count(SCORE)).toBe(30);
});

describe('talents', () => {
  const nextOf = (hero: Warrior) =>
    GameConfig.getWarriorTalentTemplate(hero.getFormTemplate().type, hero.talentLevel + 1)!;

  it.each([
    ['experience to buy, whatever his level', () => ({ level: 0 }), true],
    ['full experience', (hero: Warrior) => ({ talentExp: nextOf(hero).exp }), true],
    ['full experience below the level', (hero: Warrior) => ({ talentExp: nextOf(hero).exp, level: -1 }), false],
    ['a trough', () => ({ troughPosId: 1 }), false],
    ['the top', () => ({ talentLevel: 9999 }), false],
  ])('mark a hero or not: %s', async (_case, change, isMarked) => {
    const game = await start();
    const hero = warriorData.getWarrior(221)!;
    Object.assign(hero, change(hero));
    service().checkTalentSkill();
    await game.settle();
    // Only the five of the line-up count.
    expect([hero.hasFlag(Warrior.FLAG_TALENT_UPGRADE), dot(FeatureId.WARRIOR_TALENT)]).toEqual([
      isMarked,
      isMarked ? 5 : 4,
    ]);
  });

  it('ask for one level until the answer is here, and take the answers', async () => {
    const game = await start();
    const hero = warriorData.getWarrior(221)!;
    game.world.faults.aim('cutBefore', 'upgradeTalnet');
    service().upgradeTalnet(hero);
    vi.setSystemTime(Date.now() + 6000);
    service().upgradeTalnet(hero);
    expect(game.calls).toEqual([['skillRO', 'upgradeTalnet', 221]]);
    game.answer(2822, { templateId: 221, talentExp: 30, talentStarExpNum: 2, critMultiples: 2 });
    expect([hero.talentExp, game.shown('TipsView.showCr').length]).toEqual([30, 1]);
    game.answer(2821, { templateId: 221, talentLevel: 2, talentExp: 0 });
    expect(game.notices).toContainEqual(['TALENT_SKILL_SUCCESS', hero.getForm().getTalentList()[1]]);
  });
});
