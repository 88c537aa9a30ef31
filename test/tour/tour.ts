/// <reference types="vite/types/importMeta.d.ts" />
import { describe, expect, it } from 'vitest';
import { Mediator } from '@/core/mvc';
import { isMeant } from '../isMeant';
import { chosenFeatures, findSamples } from '../sample';
import { canBeKept, oldNews } from './midnight';
import { visit } from './visit';

/** The whole tour goes in so many legs side by side, a test file each. */
const LEGS = 7;

const mediatorFiles = import.meta.glob<Record<string, any>>('../../src/modules/*/*/**/*Mediator.ts');

/** "src/modules/common/mail", or a folder of shared pieces. */
const featureOf = (file: string) => /src\/(modules\/)?\w+\/\w+/.exec(file)![0];

/** Declares the tests of one leg: each sample on both stages, and for each feature that its samples show all its screens. */
export async function tour(leg: number): Promise<void> {
  const samples = await findSamples(chosenFeatures);
  const withScreens = Object.keys(mediatorFiles).filter((file) => isMeant(featureOf(file), chosenFeatures));
  const features = [...new Set([...samples.map(({ file }) => file), ...withScreens].map(featureOf))].sort();
  for (const feature of features.filter((_, i) => chosenFeatures.length || i % LEGS === leg - 1)) {
    describe(feature, () => {
      const shown: Mediator[] = [];
      /** Screens that were open over midnight: once each, since it takes a game of its own. */
      const kept = new Set<Function>();
      for (const sample of samples.filter(({ file }) => featureOf(file) === feature)) {
        it(sample.name, async () => {
          const { findings, screens } = await visit(sample);
          shown.push(...screens);
          const isNew = screens.some((screen) => !kept.has(screen.constructor));
          if (isNew && canBeKept(sample)) {
            findings.push(...(await oldNews(sample)));
            for (const screen of screens) kept.add(screen.constructor);
          }
          if (findings.length) expect.fail(findings.join('\n'));
        });
      }
      if (!withScreens.some((file) => featureOf(file) === feature)) return;
      it('has a sample for each screen and page', async () => {
        const missing = await screensWithoutSample(feature, shown);
        if (missing.length) expect.fail(`no sample shows ${missing.join(', ')}`);
      });
    });
  }
}

/** Each screen, page and popup has a mediator, whether a table opens it or another screen. Bases of others are none. */
export async function screensWithoutSample(feature: string, shown: readonly Mediator[]): Promise<string[]> {
  const classesOf = async (read: () => Promise<object>) =>
    Object.values(await read()).filter((value) => value?.prototype instanceof Mediator);
  const files = Object.entries(mediatorFiles);
  const classes = await Promise.all(files.map(([, read]) => classesOf(read)));
  const bases = new Set(classes.flat().map(Object.getPrototypeOf));
  const own = classes.filter((_, i) => featureOf(files[i][0]) === feature).flat();
  return own.filter((cls) => !bases.has(cls) && !shown.some((screen) => screen instanceof cls)).map(({ name }) => name);
}
