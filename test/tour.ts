/// <reference types="vite/types/importMeta.d.ts" />
import { Command, Facade } from '@/core/mvc';
import { Label, List, liveObjects, Point, type Sprite, Stage, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { features } from '@/model/service/common/feature/features';
import { type Game, play } from './play';

const tables = import.meta.glob<Record<string, unknown>>('../src/modules/*/commands.ts', { eager: true });

const COLUMNS = 5;
const ROWS = 2;
const WIDTH = 288;
const HEIGHT = 512;
/** A command whose screen hasn't come by then opens none without a context. */
const PATIENCE_MS = 1500;

interface Stop {
  name: string;
  open: () => void;
}

/** Every screen that a feature leads to, and every other one that opens without a context. */
function stops(): Stop[] {
  const ofFeatures = Object.keys(features).map((id) => {
    const feature = GameData.featureData.getFeature(Number(id));
    return { name: `${id} ${feature.getTemplate()?.name ?? ''}`, open: () => features[feature.id](feature) };
  });
  const commands = Object.values(tables)
    .flatMap((table) => Object.values(table))
    .filter((value): value is typeof Command => typeof value === 'function' && value.prototype instanceof Command);
  return [...ofFeatures, ...commands.map((command) => ({ name: command.name, open: () => command.start() }))];
}

/** Texts that reach over the stage's edge. Those in lists are left out: they scroll. */
function cutTexts(sprite: Sprite): string[] {
  if (!sprite.visible || sprite instanceof List) return [];
  const box = sprite instanceof Label && sprite.text ? sprite.getBounds() : null;
  const x = box ? sprite.parent!.localToGlobal(new Point(box.x, box.y)).x : 0;
  const own = box && (x < 0 || x + box.width > Stage.width) ? [(sprite as Label).text] : [];
  return [...own, ...sprite.children.flatMap(cutTexts)];
}

/** Opens one after another, and gives small pictures of all with what is wrong with each. */
export async function tour(account: string): Promise<{ sheets: string[]; report: string[] }> {
  const game = await play(account);
  const seen = new Set<Function>();
  const pictures: HTMLCanvasElement[] = [];
  const report: string[] = [];
  const faults: string[] = [];
  setFaultSink((fault, place) => faults.push(`${place}: ${fault}`));

  for (const { name, open } of stops()) {
    faults.length = 0;
    // A command that can't do without its context must not end the tour.
    const screen = await visit(game, open).catch((fault) => void faults.push(`${fault}`));
    if (!screen) {
      if (faults.length) report.push(`${name} opens nothing: ${faults.join('; ')}`);
      continue;
    }
    if (seen.has(screen.constructor)) {
      closeAll();
      continue;
    }
    seen.add(screen.constructor);
    pictures.push(game.photo());
    const cut = cutTexts(game.app);
    closeAll();
    const before = liveObjects();
    await visit(game, open);
    closeAll();
    const { timers, tweens } = liveObjects();
    if (cut.length) faults.push(`texts over the edge: ${cut.join(', ')}`);
    if (timers > before.timers || tweens > before.tweens) {
      faults.push(`leaves ${timers - before.timers} timers and ${tweens - before.tweens} tweens behind`);
    }
    report.push(
      `${pictures.length}. ${name}, ${screen.constructor.name}${faults.map((fault) => `\n     ${fault}`).join('')}`,
    );
  }
  return { sheets: layOut(pictures), report };
}

async function visit(game: Game, open: () => void) {
  const before = Facade.getMediators().length;
  open();
  const end = performance.now() + PATIENCE_MS;
  await game.until(() => Facade.getMediators().length > before || performance.now() > end);
  await game.rest();
  return Facade.getMediators()[before] ?? null;
}

function closeAll(): void {
  for (const mediator of [...Facade.getMediators()].reverse()) Facade.removeMediator(mediator);
}

function layOut(pictures: HTMLCanvasElement[]): string[] {
  const sheets: string[] = [];
  for (let first = 0; first < pictures.length; first += COLUMNS * ROWS) {
    const sheet = document.createElement('canvas');
    sheet.width = COLUMNS * WIDTH;
    sheet.height = ROWS * HEIGHT;
    const pen = sheet.getContext('2d')!;
    pictures.slice(first, first + COLUMNS * ROWS).forEach((picture, i) => {
      const x = (i % COLUMNS) * WIDTH;
      const y = Math.floor(i / COLUMNS) * HEIGHT;
      pen.drawImage(picture, x, y, WIDTH - 4, HEIGHT - 4);
      pen.font = 'bold 28px sans-serif';
      pen.fillStyle = '#ff0';
      pen.fillText(String(first + i + 1), x + 6, y + 28);
    });
    sheets.push(sheet.toDataURL());
  }
  return sheets;
}
