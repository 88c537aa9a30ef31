/*
 * Plays a fight in which the protagonist learns a skill in the first round, then reads the card
 * for a long time. It follows the skill from the card into the row of skills and checks that a tap
 * on it there counts as the player's choice.
 */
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

/** Longer than a player has for his choice. */
const LONG = 20_000;

it('lets the player use a skill as soon as it has flown into its slot, however long he has read of it', async () => {
  const teach = (battle: Battle) => {
    const skill = { skillId: LEARNT, level: 1 };
    const hero = battle.find(PROTAGONIST)!;
    // Gives the hero a new list instead of adding to the old one, which others may hold.
    hero.skillList = [...hero.skillList!, skill];
    battle.note(LEARN, { skill });
  };
  // A copy of the hand script with rounds of its own; the test takes it out again when it ends,
  // also if it fails.
  fightScripts.lesson = { ...fightScripts.hand!, rounds: { 1: teach } };
  onTestFinished(() => void delete fightScripts.lesson);
  const game = await play('player', { runs: false });
  // Gives undefined once the mediator is gone, which is how the test sees that the card has
  // closed.
  const card = () => Facade.getMediator(FightSkillLearnViewMediator)?.view;
  const view = await showChoice(game, 'lesson', 3, () => !!card());
  const button = () => view.skills.majorSkillList.find(({ dataSource }) => dataSource?.skillId === LEARNT);
  await game.rest();
  // The 20 seconds are less than the card's 60, so it is still open and the tap below closes it.
  game.world.advance(LONG);
  await game.rest();
  await game.tap(card()!.skillView);
  await game.until(() => !card());
  // The card is gone but the icon still flies: the skill must not be usable yet.
  expect(!!button(), 'before its flight').toBe(false);
  await game.until(button, 'the skill never arrived');
  // The button is tapped only once the fight is paused.
  await game.until(() => view.record.isPaused());
  await game.tap(button()!);
  // Asks the fight on the world's side, not the screen: the choice must have arrived there, and
  // just once.
  expect(currentFight(game.player)!.choices).toEqual([LEARNT]);
});
