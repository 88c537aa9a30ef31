// A phone is turned, folded, or takes its browser's bar away: what is open then stands as if it had opened so.
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { Point, type Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { CareerCmd } from '@/modules/major/commands';
import { type Game, shown } from './play';
import { findSamples, HEIGHTS, openSample, prepareSample, type Sample } from './sample';

const [LOW, TALL] = HEIGHTS;

const screens: Record<string, Sample | null> = {
  'the offer to use something': {
    open: () => TipsView.showItemUseView(GameData.itemData.getItemPack(2).getItemList()[0], null),
  },
  careers: { open: CareerCmd },
  'farmer/farm': null,
  'takeout/orders': null,
  'battlepass/awards': null,
  'raise/forge': null,
  'fight/tower': null,
  'festivalContest/tree': null,
  'notWhite/start': null,
  'sceneAward/route': null,
};

/** Where each part with a name stands, and how high it is. */
function placesIn(game: Game): Record<string, number[]> {
  const placeOf = (node: Sprite) => [node.localToGlobal(new Point(0, 0)).y, node.height].map(Math.round);
  return Object.fromEntries(shown(game.app).flatMap((node) => (node.name ? [[node.name, placeOf(node)]] : [])));
}

it('has everything in the same place, whether it opens on a low stage or sees it get low', async () => {
  const game = await prepareSample({}, TALL);
  const look = async (sample: Sample, height: number) => {
    const before = new Set(Facade.getMediators());
    game.resize(height);
    await openSample(game, sample);
    game.resize(LOW);
    await game.pass(600);
    const places = placesIn(game);
    for (const screen of [...Facade.getMediators()].reverse()) if (!before.has(screen)) Facade.removeMediator(screen);
    return places;
  };
  for (const [name, own] of Object.entries(screens)) {
    const sample = own ?? (await findSamples([name]))[0];
    expect(await look(sample, TALL), name).toEqual(await look(sample, LOW));
  }
});
