import { ResultPopup } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { type Callback, List, Sprite } from '@/engine';
import { getFishScore } from '@/model/meta/career/fishScore';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { FishContestItemView } from './FishContestItemView';

const BASKET = 21;
const [WIDTH, CELL, GAP, COLUMNS] = [500, 104, 16, 4];

/** What a round of the contest has brought. */
export class FishContestFinishAlert extends ResultPopup {
  constructor(handler: Callback) {
    super({ frame: 'card', title: '比拼', handler });
  }

  override createChildren(): void {
    super.createChildren();
    const fish = GameData.itemData.getItemPack(BASKET).getItemList();
    const score = fish.reduce((sum, item) => sum + getFishScore(item), 0);
    const best = GameData.contestData.fishTeam?.self?.maxScore ?? 0;
    const body = new Sprite().size(WIDTH, 420);
    const { graphics } = body;
    const text = (words: string, y: number, size: number, color: string) =>
      graphics.fillText(words, WIDTH / 2, y, { font: 'title', size, color, align: 'center' });
    TextureUtil.drawSmallTitle(graphics, '本輪積分', WIDTH / 2, 0);
    text(score > best ? `${score}　新紀錄` : String(score), 40, 50, onPaper.number);
    text(GameResource.fill('最高積分：{0}', best), 108, 22, onPaper.soft);
    TextureUtil.drawSmallTitle(graphics, '本次收穫', WIDTH / 2, 146);
    if (!fish.length) text('本次比拼沒有收穫', 240, 24, onPaper.soft);
    const list = new List();
    const columns = Math.min(fish.length, COLUMNS);
    Object.assign(list, { itemRender: FishContestItemView, repeatX: COLUMNS, spaceX: GAP, spaceY: GAP });
    list.vScrollBarSkin = '';
    list.size(columns * (CELL + GAP) - GAP || 1, 2 * CELL + GAP).pos((WIDTH - columns * (CELL + GAP) + GAP) / 2, 186);
    list.array = fish;
    body.addChild(list);
    text('比拼中釣的魚會自動轉化為積分', 396, 20, onPaper.soft);
    this.stack(body);
  }
}
