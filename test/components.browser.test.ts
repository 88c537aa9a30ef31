import { afterEach, beforeAll, expect, it } from 'vitest';
import { page } from 'vitest/browser';
import { skinUrl } from '@/component/layout/skins';
import { isAtlasFolder } from '@/conf/addresses';
import { GameConfig } from '@/conf/GameConfig';
import { Font, loader, type Sprite, Stage, setFaultSink } from '@/engine';
import { openStage } from '@/engine/main';
import { sheetsAsJson } from '../world/sheets';
import { items } from './components/items';

/** Set it to keep pictures of all pages in `.cache/shots`. */
const PHOTOGRAPH = import.meta.env.VITE_SHOTS;
const HEIGHT = 1280;

const faults: unknown[] = [];

beforeAll(async () => {
  setFaultSink((fault, place) => faults.push(`${place}: ${fault}`));
  const frame = document.createElement('div');
  document.body.style.margin = '0';
  frame.style.cssText = `position:relative;width:720px;height:${HEIGHT}px`;
  document.body.append(frame);
  loader.configure('/assets/');
  loader.isAtlas = isAtlasFolder;
  GameConfig.load(JSON.parse(sheetsAsJson()));
  await Font.load('title', '/font/title.woff2');
  await openStage(frame);
});

afterEach(() => {
  for (const child of [...Stage.root.children]) child.destroy();
});

const pages: Record<string, () => Sprite> = { items };

it.each(Object.keys(pages))('shows %s', async (name) => {
  await page.viewport(720, HEIGHT);
  Stage.root.graphics.clear();
  Stage.root.graphics.drawRect(0, 0, 720, HEIGHT, '#EADBBB');
  Stage.root.addChild(pages[name]!());
  await expect.poll(() => loader.getRes(skinUrl('panel')), { timeout: 15000 }).toBeTruthy();
  expect(faults).toEqual([]);
  if (!PHOTOGRAPH) return;
  await new Promise((done) => setTimeout(done, 2500));
  await page.screenshot({ path: `../.cache/shots/part-${name}.png` });
});
