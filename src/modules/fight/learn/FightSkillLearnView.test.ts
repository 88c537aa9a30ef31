/*
 * Checks when the callback of a learnt skill runs, for four ways in which the card can go. The
 * card must be gone at once in each case; the callback comes either with it or after the flight,
 * and once in total.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { installPopups } from '@/component/popups';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { addLayouts, clock, Sprite } from '@/engine';
import { FightSkill } from '@/model/meta/fight/FightSkill';
import { GameApp } from '@/view';
import { sheetsAsJson } from '../../../../world/sheets';
import { FightSkillLearnView } from './FightSkillLearnView';
import layout from './FightSkillLearnView.layout';
import { FightSkillLearnViewMediator } from './FightSkillLearnViewMediator';

const learn = vi.fn();
// Each case starts from a cleared mock, a reset Facade and a newly opened app, so no card or call
// is left from the one before.
beforeEach(() => {
  learn.mockClear();
  Facade.reset();
  GameConfig.load(JSON.parse(sheetsAsJson()));
  addLayouts({ FightSkillLearnView: layout });
  GameApp.open();
  installPopups();
});

function open(slot: Sprite | null): FightSkillLearnView {
  const skill = Object.assign(new FightSkill(), { skillId: GameConfig.getSheetList('skill', 'id')[0]!.id, level: 1 });
  const view = new FightSkillLearnView({ skill, callback: learn, slot: () => slot });
  // The view is on the popup layer before its mediator registers.
  Facade.registerMediator(new FightSkillLearnViewMediator(GameApp.getInstance().popupLayer.addChild(view)));
  return view;
}

// The last column tells how many calls there are right after the act: 0 while the icon still
// flies, 1 where there is no flight. At the end of the fight a slot is free, yet nothing flies.
it.each<[how: string, hasSlot: boolean, act: (view: FightSkillLearnView) => void, atOnce: number]>([
  ['flies into the free slot after a tap', true, (view) => view.skillView.event('click'), 0],
  ['joins at once where no slot is free', false, (view) => view.skillView.event('click'), 1],
  ['flies there by itself after a minute', true, () => clock.advance(60_000), 0],
  ['joins at once when the fight ends', true, () => Facade.notify('FIGHT_END'), 1],
])('%s', (_, hasSlot, act, atOnce) => {
  const view = open(hasSlot ? new Sprite() : null);
  // Lets the card settle before the act.
  clock.advance(100);
  act(view);
  expect([view.destroyed, learn.mock.calls.length]).toEqual([true, atOnce]);
  // Time enough for the flight to land. A second call here would mean that both the flight and the
  // removal ran the callback.
  clock.advance(2000);
  expect(learn).toHaveBeenCalledOnce();
});
