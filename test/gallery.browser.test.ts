import { afterEach, beforeAll, expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { skinUrl } from '@/component/layout/skins';
import { onPaper, quality } from '@/component/layout/tokens';
import {
  Image,
  Label,
  type LayoutNode,
  List,
  loader,
  Point,
  type Sprite,
  Stage,
  setFaultSink,
  titleFont,
  View,
} from '@/engine';
import { openStage } from '@/engine/main';
import { activity } from './gallery/activity';
import { bag } from './gallery/bag';
import { featureTab, itemCell, memberRow, stepRow } from './gallery/cells';
import { clan } from './gallery/clan';
import { confirm } from './gallery/confirm';
import { controls } from './gallery/controls';
import { heroCard, heroes } from './gallery/heroes';
import { login } from './gallery/login';
import { featureButton, main } from './gallery/main';

/** Set it to keep pictures of all pages in `.cache/shots`. */
const PHOTOGRAPH = import.meta.env.VITE_SHOTS;

const frame = document.createElement('div');
const faults: unknown[] = [];

beforeAll(async () => {
  setFaultSink((fault, place) => faults.push(`${place}: ${fault}`));
  document.body.style.margin = '0';
  frame.style.cssText = 'position:relative;width:720px';
  document.body.append(frame);
  loader.configure('/assets/');
  loader.isAtlas = (folder) => folder === 'ui/kit';
  titleFont.start();
  await openStage(frame);
});

afterEach(() => Stage.root.removeChildren());

type Fill = (cell: any, index: number) => void;

function fill(list: List, cell: LayoutNode, count: number, draw: Fill): void {
  list.itemRender = cell;
  list.renderHandler = draw;
  list.array = Array.from({ length: count });
}

const names = ['顧小滿', '柳扶風', '方夜雨', '石大椿', '秦眠', '賀連山', '杜若', '阿蘅', '霍棠', '燕三更'];
const nameOf = (i: number) => names[i % names.length]!;
const gradeOf = (i: number) => Math.max(0, 6 - Math.floor(i / 2)) as 0;

const drawItem: Fill = (cell, i) => {
  const grade = (6 - (i % 7)) as 0;
  cell.frame.skin = skinUrl(`cell${grade}`);
  cell.icon.skin = `item/${10100001 + (i % 12)}@2x.png`;
  cell.countLabel.text = `${(i * 37) % 1000}`;
  cell.nameLabel.text = nameOf(i);
  cell.nameLabel.color = quality[grade].text;
  cell.dot.visible = i === 1;
  cell.picked.visible = i === 3;
};

/** Features whose pictures suit the names on these pages. */
const features: Record<string, number> = {
  主角: 1003,
  夥伴: 1004,
  背囊: 1006,
  江湖: 8005,
  仙盟: 7001,
  客棧: 1002,
  蠱術: 100217,
  福利: 10101,
  節慶: 5018,
  商鋪: 8003,
  盟戰: 700107,
  信箋: 1200102,
  尋妖: 10030504,
};

const drawTabs =
  (labels: string[], open = 0): Fill =>
  (cell, i) => {
    cell.ground.visible = i === open;
    cell.icon.skin = `feature/open/${features[labels[i]!] ?? i + 1}@2x.png`;
    cell.nameLabel.text = labels[i];
    cell.nameLabel.color = i === open ? '#8E1F12' : '#EBD9AE';
    cell.nameLabel.stroke = i === open ? 0 : 3;
    cell.dot.visible = i === 1;
  };

const navigation = ['主角', '夥伴', '背囊', '江湖', '仙盟', '客棧', '蠱術'];
const drawFeature =
  (labels: string[]): Fill =>
  (cell, i) => {
    cell.icon.skin = `feature/open/${features[labels[i]!] ?? i + 11}@2x.png`;
    cell.nameLabel.text = labels[i];
    cell.dot.visible = i === 0;
  };

/** Each page with what its view would fill in. */
const pages: Record<string, { layout: LayoutNode; fill?: (view: any) => void }> = {
  'popup-items': { layout: bag, fill: (view) => fill(view.itemList, itemCell(108, true), 300, drawItem) },
  'popup-confirm': { layout: confirm },
  controls: { layout: controls },
  login: {
    layout: login,
    fill: (view) => fill(view.leftList, featureButton, 3, drawFeature(['公告', '客服', '適齡'])),
  },
  main: {
    layout: main,
    fill(view) {
      fill(view.rightList, featureButton, 4, drawFeature(['福利', '節慶', '商鋪', '盟戰']));
      fill(view.leftList, featureButton, 2, drawFeature(['信箋', '尋妖']));
      fill(view.tabList, featureTab, 7, drawTabs(navigation, -1));
    },
  },
  'hero-list': {
    layout: heroes,
    fill(view) {
      fill(view.tabList, featureTab, 7, drawTabs(navigation, 1));
      const elements = ['All', 'Metal', 'Wood', 'Water', 'Fire', 'Earth'] as const;
      const mark: LayoutNode = {
        type: 'View',
        props: { width: 54, height: 54 },
        child: [
          { type: 'Image', props: { var: 'ground' } },
          {
            type: 'Label',
            props: { var: 'glyph', font: 'title', fontSize: 25, color: '#FCF6E8', centerX: 0, centerY: 0 },
          },
        ],
      };
      fill(view.elementList, mark, 6, (cell, i) => {
        cell.ground.skin = skinUrl(`element${elements[i]!}`);
        cell.glyph.text = '全金木水火土'[i];
      });
      fill(view.heroList, heroCard, 300, (cell, i) => {
        const owned = i < 13;
        cell.picture.skin = `warrior/photo/${i + 1}.png`;
        cell.picture.gray = !owned;
        cell.frame.skin = skinUrl(owned ? `cardFrame${gradeOf(i)}` : 'cardFrameOff');
        cell.levelLabel.text = `${60 - (i % 50)}級`;
        cell.nameLabel.text = nameOf(i);
        cell.pieces.visible = !owned;
        cell.pieces.value = 0.4;
        cell.pieces.label = '24/60';
        cell.stars.visible = owned;
        for (let star = cell.stars.numChildren; star < 5; star++) cell.stars.addChild(new Image());
        cell.stars.children.forEach((star: Image, n: number) => {
          star.skin = skinUrl(n < 5 - (i % 4) ? 'star' : 'starOff');
        });
        cell.dot.visible = i === 1;
      });
    },
  },
  'clan-hall': {
    layout: clan,
    fill(view) {
      fill(view.tabList, featureTab, 2, drawTabs(['成員', '排行']));
      fill(view.memberList, memberRow, 45, (cell, i) => {
        cell.nameLabel.text = nameOf(i);
        cell.dutyLabel.text = ['盟主', '副盟主', '長老'][i] ?? '弟子';
        cell.powerLabel.text = `${128 - i}.${i % 10}萬`;
        cell.giftLabel.text = `${3600 - i * 41}`;
        cell.stateLabel.text = i < 3 ? '上線' : `${i}小時前`;
        cell.stateLabel.color = i < 3 ? onPaper.good : onPaper.soft;
        cell.ground.skin = skinUrl(i === 2 ? 'rowOwn' : 'row');
        cell.frame.skin = skinUrl(`headFrame${gradeOf(i)}`);
        cell.head.skin = `head/role/${i + 1}@2x.png`;
      });
    },
  },
  activity: {
    layout: activity,
    fill(view) {
      fill(view.tabList, featureTab, 4, drawTabs(['登入', '累儲', '兌換', '釣燈']));
      fill(view.stepList, stepRow, 6, (cell, i) => {
        cell.step.skin = skinUrl(i < 3 ? 'stepOn' : 'stepOff');
        cell.dayLabel.text = `${[1, 3, 5, 7, 10, 15][i]}`;
        cell.getBtn.label = i < 3 ? '領取' : '未達成';
        cell.getBtn.disabled = i > 2;
        fill(cell.awardList, itemCell(92), 3, (item, k) => {
          drawItem(item, i + k);
          item.nameLabel.visible = false;
          item.picked.visible = false;
          item.dot.visible = false;
        });
      });
    },
  },
};

/** Texts that reach over the stage's edge. Cells of lists are left out: they scroll. */
function cutTexts(sprite: Sprite): string[] {
  if (!sprite.visible || sprite instanceof List) return [];
  if (!(sprite instanceof Label)) return sprite.children.flatMap(cutTexts);
  const box = sprite.getBounds();
  const { x } = sprite.parent!.localToGlobal(new Point(box.x, box.y));
  return x < 0 || x + box.width > Stage.width ? [sprite.text] : [];
}

it.each(Object.keys(pages).flatMap((name) => [1280, 1580].map((height) => [name, height] as const)))(
  '%s fits on a stage of %i',
  async (name, height) => {
    await page.viewport(720, height);
    frame.style.height = `${height}px`;
    await vi.waitFor(() => expect(Stage.height).toBe(height));
    const view = Stage.root.addChild(new View());
    const { layout, fill: draw } = pages[name]!;
    view.createView(layout);
    draw?.(view);
    const isPage = !layout.props.height;
    if (isPage) view.height = height;
    else view.pos((720 - view.width) / 2, (height - view.height) / 2);
    expect(cutTexts(view)).toEqual([]);
    expect(faults).toEqual([]);
    if (!PHOTOGRAPH) return;
    await vi.waitFor(() => expect(loader.getRes(skinUrl('panel'))).toBeTruthy());
    await new Promise((done) => setTimeout(done, 2500));
    await page.screenshot({ path: `../.cache/shots/${name}-${height}.png` });
  },
);
