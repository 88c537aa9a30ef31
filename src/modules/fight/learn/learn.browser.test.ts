import { expect, it, onTestFinished } from 'vitest';
import { Facade } from '@/core/mvc';
import { showChoice } from '../../../../test/fight';
import { play } from '../../../../test/play';
import type { Battle } from '../../../../world/features/fight/battle/Battle';
import { fightScripts } from '../../../../world/features/fight/battle/scripts';
import { currentFight } from '../../../../world/features/fight/fights';
import { PROTAGONIST } from '../../../../world/features/warrior/heroes';
import { FightSkillLearnViewMediator } from './FightSkillLearnViewMediator';

const LEARNT = 6002;
const LEARN = 32;

it('lets the player use a skill as soon as it has flown into its slot', async () => {
  const teach = (battle: Battle) => {
    const skill = { skillId: LEARNT, level: 1 };
    const hero = battle.find(PROTAGONIST)!;
    hero.skillList = [...hero.skillList!, skill];
    battle.note(LEARN, { skill });
  };
  fightScripts.lesson = { ...fightScripts.hand!, rounds: { 1: teach } };
  onTestFinished(() => void delete fightScripts.lesson);
  const game = await play();
  const view = await showChoice(game, 'lesson', 3);
  // A busy machine may need longer than a player has.
  view.record.getPauseShowTime = () => 600_000;
  const card = () => Facade.getMediator(FightSkillLearnViewMediator)?.view;
  const button = () => view.skills.majorSkillList.find(({ dataSource }) => dataSource?.skillId === LEARNT);
  await game.until(card, 'the skill was never shown');
  await game.rest();
  await game.tap(card()!.skillView);
  expect(!!button(), 'before its flight').toBe(false);
  await game.until(button, 'the skill never arrived');
  await game.tap(button()!);
  expect(currentFight(game.player)!.choices).toEqual([LEARNT]);
});
