// A phone is turned, folded, or takes its browser's bar away: what is open then stands as if it had opened so.
import { expect, it } from 'vitest';
import { TipsView } from '@/core/ui';
import { Stage } from '@/engine';
import { TextureCmd } from '@/engine/display/DrawCmd';
import { GameData } from '@/model/meta/GameData';
import { type Game, textOf } from '../play';
import { chosenFeatures, findSamples, HEIGHTS, openSample, prepareSample, resizeSample, type Sample } from '../sample';
import { standardSources } from '../standardSources';
import { pathOf, placed, seenPart } from './marks';
import { canBeKept } from './midnight';

/** What moves by itself shows it within this time. */
const LOOK_MS = 200;
/** What a text tells goes on, too. */
const NUMBERS = /([\d.,:]+(小時|分鐘?|秒|天)?)+/g;

/** Edges are rounded, and what pulses may have been read at its widest. */
const SLACK = 2;

/** Upper and lower edges of all that shows, by what it is. None for what moves by itself. */
type Places = Map<string, number[] | null>;

/** They share one game, and take it as it is. */
const needsNothing = (sample: Sample) =>
  canBeKept(sample) && !(sample.account || sample.now || sample.switches || sample.setUp || sample.allow?.height);

const offer: Sample = {
  open: () => TipsView.showItemUseView(GameData.itemData.getItemPack(2).getItemList()[0], null),
};

function look(): Places {
  const places = new Map<string, number[]>();
  for (const sprite of placed()) {
    const { node, isInScene } = sprite;
    const marks = node.ownGraphics?.cmds.map((cmd) => (cmd instanceof TextureCmd ? cmd.texture.url : ''));
    const { y, bottom, width } = seenPart(sprite, node.getOwnBounds());
    const [top, foot] = [Math.max(0, y), Math.min(Stage.height, bottom)].map(Math.round);
    if (isInScene || !marks?.length || !width || foot <= top) continue;
    const what = new Set([textOf(node), ...marks].map((mark) => mark.replace(NUMBERS, '#')));
    const key = [pathOf(node), ...what].join(' ');
    places.set(key, [...(places.get(key) ?? []), top, foot]);
  }
  for (const edges of places.values()) edges.sort((a, b) => a - b);
  return places;
}

/** Names what lies elsewhere in the one than in the other. */
function moved(places: Places, others: Places, slack = SLACK): string[] {
  return [...new Set([...places.keys(), ...others.keys()])].filter((key) => {
    const [here, there] = [places.get(key) ?? [], others.get(key) ?? []];
    return here.length !== there.length || here.some((edge, i) => Math.abs(edge - there[i]) > slack);
  });
}

/** Opens a sample, gives the stage another height, and closes it. Tells where everything lay then, but for what moves by itself. */
async function turn(game: Game, sample: Sample, from: number, to: number): Promise<Places> {
  standardSources();
  game.resize(from);
  await openSample(game, sample);
  await resizeSample(game, sample, to);
  const before = look();
  await game.pass(LOOK_MS);
  const places = look();
  for (const key of moved(before, places, 0)) places.set(key, null);
  game.clear();
  await game.rest();
  return places;
}

it('has everything in the same place, whether it opens on a stage or sees it get that height', async () => {
  const game = await prepareSample({});
  const samples = (await findSamples(chosenFeatures)).filter(needsNothing);
  const findings: string[] = [];
  for (const sample of [...samples, { ...offer, name: 'the offer to use something' }]) {
    for (const [height, other] of [HEIGHTS, HEIGHTS.toReversed()]) {
      const opened = await turn(game, sample, height, height);
      const turned = await turn(game, sample, other, height);
      for (const key of moved(opened, turned)) {
        const [there, here] = [opened.get(key), turned.get(key)];
        if (there === null || here === null) continue;
        findings.push(`${sample.name}: ${key} lies at ${here} where the stage got ${height} high, else at ${there}`);
      }
    }
  }
  expect(findings).toEqual([]);
});
