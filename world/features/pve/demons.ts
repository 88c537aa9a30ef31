import { partOf } from '../artifact/artifacts';

/** Those that came with the artifacts, by the parts of the first two suits. Each fights as a hero of its own. */
const others = [
  { name: '守田傀', level: 8, sceneLimit: 1005, assets: 410107, x: 652, y: 1676, dir: 2 },
  { name: '啜墨蛇', level: 12, sceneLimit: 1005, assets: 420103, x: 150, y: 1440, dir: 2 },
  { name: '織霧娘', level: 16, sceneLimit: 1005, assets: 430102, x: 500, y: 720, dir: 4 },
  { name: '啃橋獸', level: 20, sceneLimit: 1008, assets: 410108, x: 1140, y: 1060, dir: 4 },
  { name: '捲帆蛟', level: 26, sceneLimit: 1008, assets: 420106, x: 1290, y: 1230, dir: 4 },
  { name: '剪影婆', level: 32, sceneLimit: 1008, assets: 430105, x: 1230, y: 700, dir: 4 },
  { name: '無面客', level: 38, sceneLimit: 1008, assets: 440106, x: 1200, y: 1660, dir: 2 },
];

export const laterDemons = others.map((demon, i) => {
  const place = i + 1;
  const { id: suitHandbookId, artifactId } = partOf(1 + Math.floor(place / 4), 1 + (place % 4));
  return { ...demon, id: place + 1, warrior: 302 + i, suitHandbookId, artifactId };
});
