/*
 * Plays the same non-looping effect twice, checking that a view detaches itself at the end and
 * that repeated recovery doesn't disturb the view that plays next.
 */
import { expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { clock, Stage } from '@/engine';
import { sheetsAsJson } from '../../../world/sheets';
import { EffectView } from './EffectView';

it('leaves the stage when it has played out, and can be given back late and twice', () => {
  GameConfig.load(JSON.parse(sheetsAsJson()));
  let ends = 0;
  const play = () =>
    Stage.root.addChild(EffectView.create()).setData('equip_succ', true, false, null, null, () => ends++);
  const first = play();
  const { total, speed } = first.effect!;
  clock.advance((total * speed + 1) * 40);
  expect([ends, first.parent, first.effect]).toEqual([1, null, null]);
  first.recover();
  // The pictures that the first one used play in the second one now.
  const second = play();
  // The first view is already destroyed, so this must return before it touches any clip.
  first.recover();
  expect(second.effect).not.toBeNull();
  expect(second.numChildren).toBe(1);
});
