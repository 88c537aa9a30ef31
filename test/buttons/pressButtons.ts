import { beforeEach, expect, it, vi } from 'vitest';
import { findSamples, isChosen, type Sample } from '../sample';
import { Desk } from './Desk';

/**
 * The buttons that are pressed, by the sample that shows them: what leads to each, and what it asks of the server.
 *
 *     'festivalShop/shelves': { '200 > 確定': 'festivalRO.festivalShopBuy' },
 *
 * The last one of a sample is pressed for good in the end. Not so with a "?" behind it: there the server alone tells the player that
 * he has too little or comes too soon, or something else follows each time.
 */
export type Buttons = Record<string, Record<string, string>>;

const chosenOf = <T>(table: Record<string, T>) => Object.entries(table).filter(([name]) => isChosen(name));

async function sampleOf(name: string): Promise<Sample> {
  const [sample] = await findSamples([name]);
  if (!sample) throw new Error(`no sample is called ${name}`);
  return sample;
}

/** Pictures and clips are missing here, and say so. */
export const beQuiet = () =>
  beforeEach(() => {
    for (const kind of ['info', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  });

/** A test for each sample: its buttons ask for what they are there for, for just the price, and not for less. */
export function pressButtons(table: Buttons): void {
  beQuiet();
  it.each(chosenOf(table))('%s', async (name, buttons) => {
    const desk = await Desk.open(await sampleOf(name));
    const faults: string[] = [];
    for (const [way, asks] of Object.entries(buttons)) {
      faults.push(...(await desk.press(way, asks.replace('?', ''), !asks.endsWith('?'))));
    }
    const [way, asks] = Object.entries(buttons).at(-1)!;
    if (!asks.endsWith('?')) faults.push(...(await desk.take(way, asks)));
    expect(faults).toEqual([]);
  });
}

/** Samples whose awards anybody may take whom they are offered, also a player who has just begun. */
export function takeAwards(names: readonly string[]): void {
  beQuiet();
  it.each(names.filter(isChosen))('%s', async (name) => {
    const sample = await sampleOf(name);
    for (const account of [sample.account, 'new']) {
      expect(await (await Desk.open({ ...sample, account })).takeAwards()).toEqual([]);
    }
  });
}

/** Samples with wares of which there are only so many. */
export function buyAll(table: Buttons): void {
  beQuiet();
  it.each(chosenOf(table))('%s', async (name, wares) => {
    const desk = await Desk.open(await sampleOf(name));
    for (const [way, asks] of Object.entries(wares)) expect(await desk.buyAll(way, asks)).toEqual([]);
  });
}
