import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { type Game, play } from '../../../../test/play';
import { DialogueCmd } from '../../common/commands';
import { DialogueViewMediator } from '../../common/dialogue/DialogueViewMediator';
import { DramaTransitionView } from './DramaTransitionView';
import type { DramaView } from './DramaView';
import { DramaViewMediator } from './DramaViewMediator';

const [HERO, SCALE_MAN] = [10009501, 10010002];
const [PRELUDE, LETTER, LAMP] = [10000010, 10000020, 10000030];
const SMALL_TALK = 1001000201;

let game: Game;

const drama = (): DramaView | undefined => Facade.getMediator(DramaViewMediator)?.view;
const { dramaData, pveData } = GameData;

async function beginStory(): Promise<void> {
  game = await play('new', { whole: true });
  await game.tap('確定');
}

/** Skips what is said until something is true, always with the first answer. Gives the steps in which people talked. */
async function readUntil(isTrue: () => unknown): Promise<string[]> {
  const steps: string[] = [];
  for (let i = 0; i < 200 && !isTrue(); i++) {
    await game.rest(200);
    await game.until(() => !game.app.loadingLayer.numChildren, 'loading never ends');
    const talk = Facade.getMediator(DialogueViewMediator)?.view;
    const step = `${drama()?.template.id} ${drama()?.actionIndex}`;
    if (talk && steps.at(-1) !== step) steps.push(step);
    if (talk?.talkView.selectable) await game.tap(talk.talkView.actionRenderers[0]);
    else if (talk) await game.tap('跳過');
    else await game.tapAt(360, 1100);
  }
  return steps;
}

it('plays the first evening at the ferry, and gives the scene back to the player', async () => {
  await beginStory();
  const steps = await readUntil(() => dramaData.finished[LAMP]);
  expect(steps).toEqual([`${LETTER} 0`, `${LETTER} 1`, `${LETTER} 3`, `${LAMP} 1`]);
  expect(dramaData.finished).toMatchObject({ [PRELUDE]: true, [LETTER]: true, [LAMP]: true });
  await game.rest(2000);
  expect([drama(), dramaData.drama, DramaTransitionView.isShow()]).toEqual([undefined, null, false]);
  const { role } = pveData.currScene!;
  expect([role!.locked, game.player.profile.simpleData.finishDrama]).toEqual([false, [PRELUDE, LETTER, LAMP]]);
});

it('goes on where it was when the connection was lost, with everybody in his place', async () => {
  await beginStory();
  await readUntil(() => dramaData.drama?.id === LETTER && drama()?.actionIndex === 1);
  await game.rest(1000);
  const places = () => [HERO, SCALE_MAN].map((id) => [drama()?.getRoleView(id)?.x, drama()?.getRoleView(id)?.y]);
  const before = [drama(), drama()?.actionIndex, places()];
  let isBack = false;
  Facade.addNotify('PVE_RECONNECTED', game, () => (isBack = true));
  await game.world.restart(0);
  await game.until(() => isBack, 'the scene never came back');
  await game.rest(1000);
  expect([drama(), drama()?.actionIndex, places()]).toEqual(before);
  await readUntil(() => dramaData.finished[LAMP]);
  expect(game.player.profile.simpleData.finishDrama).toEqual([PRELUDE, LETTER, LAMP]);
});

it('keeps taps from the scene, but not from a dialogue that was open before it began', async () => {
  game = await play('player', { whole: true });
  DialogueCmd.start(DialogueContext.create([SMALL_TALK], null, { showSkip: true }));
  await game.until(() => game.text.includes('秤得出來的'));
  dramaData.finished[LAMP] = false;
  Facade.notify('DRAMA_CHECK');
  await game.until(drama);
  await game.tap('跳過');
  await game.until(() => !Facade.getMediator(DialogueViewMediator));
  await game.tapAt(500, 600);
  expect([drama()?.template.id, pveData.currScene!.role!.path]).toEqual([LAMP, null]);
});
