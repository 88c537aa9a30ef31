import { Facade } from '@/core/mvc';
import { Point, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { PveService } from '@/model/service/pve/pve/PveService';
import { PveSceneView } from '@/modules/pve/scene/PveSceneView';
import type { Game } from './play';

export const SLUICE = 1009;

export const sceneOf = (game: Game): PveSceneView => game.all(PveSceneView)[0];
export const heroOf = (game: Game) => sceneOf(game).role!.roleData!;

/** Until the hero stands and takes orders. */
export async function untilFree(game: Game): Promise<void> {
  await soon(game, () => sceneOf(game) && !heroOf(game).path && !heroOf(game).locked, 'the hero was never free');
}

export async function enterScene(game: Game, sceneId = SLUICE): Promise<void> {
  await game.until(() => sceneOf(game));
  Facade.getService(PveService).enter(sceneId);
  await game.until(() => sceneOf(game)?.scene?.templateId === sceneId);
  await untilFree(game);
}

/** Saves the hero a walk. */
export async function standAt(game: Game, x: number, y: number): Promise<void> {
  if (GameData.pveData.currScene?.templateId !== SLUICE) await enterScene(game);
  sceneOf(game).standParty({ x, y });
  sceneOf(game).updateNextFrame();
  await game.pass(200);
}

/** Taps a figure of the scene a little above its foot, and looks at it so that no button of the main view lies there. */
export async function tapFigure(game: Game, id: number): Promise<void> {
  const scene = sceneOf(game);
  const figure = scene.getRoleView(id)!;
  const foot = new Point(figure.x, figure.y - 30);
  for (const lift of [0, 110, -110]) {
    scene.moveToCenter(foot.x, foot.y - lift);
    game.wait(80);
    for (const aside of [0, -40, 40]) {
      const at = scene.contentLayer.localToGlobal(new Point(foot.x + aside, foot.y));
      const hit = Stage.root.findHit(at.x, at.y);
      if (hit && scene.contentLayer.contains(hit)) return game.tapAt(at.x, at.y);
    }
  }
  throw new Error(`nobody can tap figure ${id}`);
}

/** Looks there first: at the sides the buttons of the main view would take the tap. */
export async function tapGround(game: Game, mapX: number, mapY: number): Promise<void> {
  sceneOf(game).moveToCenter(mapX, mapY);
  game.wait(80);
  const { x, y } = sceneOf(game).contentLayer.localToGlobal(new Point(mapX, mapY));
  await game.tapAt(x, y);
}

/** Taps through a dialogue: to its end, or to the answer that is chosen. */
export async function talk(game: Game, answer = ''): Promise<void> {
  const isTalking = () => Facade.getMediators().some(({ constructor: kind }) => kind.name === 'DialogueViewMediator');
  await soon(game, isTalking, 'nobody spoke');
  for (let i = 0; isTalking() && i < 100; i++) {
    await game.pass(500);
    if (answer && game.text.includes(answer)) return game.tap(answer);
    if (isTalking()) await game.tapAt(360, 300);
  }
}

/** Lets up to 15 s of the game pass, in steps that are long enough for a walk. */
export async function soon(game: Game, isTrue: () => unknown, otherwise = 'it never came true'): Promise<void> {
  for (let i = 0; !isTrue(); i++) {
    if (i === 75) throw new Error(`${otherwise}: ${isTrue}, while this showed: ${game.text.replaceAll('\n', ' ')}`);
    await game.pass(200);
  }
}
