import { ActivityHead, EffectView, Sparkles, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { Dispatcher, Point } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AncientCell, AncientData } from '@/model/meta/circle/AncientData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import type { DugCells } from '@/model/service/activity/circle/AncientService';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { FloatingPrizes } from '../shared/FloatingPrizes';
import { letNightFall } from '../shared/nightFall';
import { PrizeAltar } from '../shared/PrizeAltar';
import { AncientCellView, CELL } from './AncientCellView';
import type layout from './AncientView.layout';

const COLUMNS = 6;
const FIRST_FLOOR = 1;

/** In ticks: from the effect on a cell until it shows what it has become. */
const SHOWS = { usual: 2, prize: 14 };
/** From a bomb to its effect, then to the cells around it, and from the prize's light to the award. */
const REST = { bomb: 8, blast: 16, award: 3, floor: 30 };
const AWARD_TIP = { y: -300, color: '#FFF5D4' };
/** How a light flies to the prize. */
const SPARKS = { count: 30, width: 300, height: 60 };

/** From the left end of the painting's foot. */
const PRIZE = { x: 498, y: -290 };
/** The last prizes of the dig. */
const SHOWCASE = { x: 294, heights: [334, 500], number: 3 } as const;
const STARS = { x: 130, y: -420, width: 560, height: 300, number: 16 };
const DUST = { x: 40, y: -60, width: 640, height: 40, number: 9 };

export interface AncientView extends Named<typeof layout> {}

/** A floor of the dig: the ground with its cells, the prize that was set for it, and above it all what lies deepest. */
export class AncientView extends AbstractFullPopup {
  readonly awardBg = new PrizeAltar('本層大獎');
  private readonly head = new ActivityHead({
    picture: 'ui/bg/ancient_top_bg.jpg',
    title: '遠古挖掘',
    mark: '掘',
    rule: 3301,
  });
  private readonly showcase = new FloatingPrizes(
    GameConfig.getSheetList('ancientFinalAward', 'id')
      .slice(-SHOWCASE.number)
      .map(({ awardItem }) => awardItem),
    SHOWCASE.x,
    SHOWCASE.heights,
  );
  private nextEffect: EffectView | null = null;
  private guideEffect: EffectView | null = null;
  /** Cells whose result the player hasn't seen yet. */
  private readonly unshown = new Set<AncientCell>();

  override createChildren(): void {
    super.createChildren();
    const { head, awardBg, cellList, headBox } = this;
    headBox.addChild(head).scene.addChild(awardBg).pos(PRIZE.x, PRIZE.y);
    awardBg.name = 'awardBg';
    head.scene.addChild(this.showcase);
    head.scene.addChild(Sparkles.lighten(STARS, { ...STARS, seed: 1 }, 3));
    head.scene.addChild(Sparkles.shop([], DUST));
    cellList.itemRender = AncientCellView;
    AssetsUtil.preLoadEffect('ancient_lottery');
  }

  override layout(): void {
    super.layout();
    this.showcase.place();
  }

  setData(data: AncientData): void {
    const { stopTime = 0 } = GameData.activityData.getActivity(ActivityId.ANCIENT) ?? {};
    this.head.setTime(stopTime);
    follow(this, data, this.draw);
    data.offFlagChange(this, this.drawTip);
    data.onFlagChange(this, this.drawTip);
    this.draw();
    this.drawTip();
  }

  /** Everything as it stands now. */
  draw(): void {
    const { ancientData: data } = GameData;
    this.cellList.array = data.cellList;
    this.floorLabel.text = GameResource.fill('第{0}層', data.floor);
    this.head.currencyView.itemId = data.getFloorTemplate()?.consumeItem?.id ?? 0;
    this.drawPrize();
    this.showPassage();
    this.showGuideEffect();
  }

  drawPrize(): void {
    const { ancientData: data } = GameData;
    this.awardBg.show(data.getFinalAwardTemplate()?.awardItem ?? null, this.passagePos > 0);
    this.selectBox.visible = !data.finalAwardId;
  }

  /** The prize has changed. The floor's first one comes as a light. */
  refreshPrize(isFirst: boolean): void {
    const { awardBg } = this;
    const middle = new Point(awardBg.width / 2, awardBg.height / 2);
    const land = () => {
      if (this.destroyed) return;
      TipsView.showEffect('equip_succ', awardBg, middle.x, middle.y);
      this.drawPrize();
    };
    this.selectBox.visible = false;
    if (isFirst) TipsView.showFlyEffect(null, awardBg.localToGlobal(middle), land, null, SPARKS);
    else land();
  }

  /** Shows what a dig has brought. */
  showEffect({ targetCell, otherCellList }: DugCells): void {
    for (const cell of [targetCell, ...otherCellList]) this.unshown.add(cell);
    this.playCell(targetCell);
    if (targetCell.status === AncientCell.CRATER) this.openAround(otherCellList);
  }

  /** The cells that the player won't see any more, since the screen closes. */
  takeUnshown(): AncientCell[] {
    const cells = [...this.unshown];
    this.unshown.clear();
    return cells;
  }

  /** The way down opens, and the next floor lies below. */
  showNextFloor(): void {
    const { cellBg } = this;
    this.lock(true);
    this.showPassage();
    this.showGuideEffect();
    TipsView.showEffect('ancient_refresh', cellBg, cellBg.width / 2, cellBg.height / 2, { scale: 2 });
    this.frameOnce(REST.floor, this, () => {
      this.draw();
      this.lock(false);
    });
  }

  /** On the first floor a hand points at the way down. */
  showGuideEffect(): void {
    const { floor } = GameData.ancientData;
    this.guideEffect?.recover();
    this.guideEffect = floor === FIRST_FLOOR ? this.markPassage('normal_guide') : null;
  }

  private showPassage(): void {
    this.nextEffect?.recover();
    this.nextEffect = this.markPassage('ancient_next');
  }

  /** Where the prize was found; 0 before the player has seen it. */
  private get passagePos(): number {
    const { nextPos, cellList } = GameData.ancientData;
    return this.unshown.has(cellList[nextPos - 1]) ? 0 : nextPos;
  }

  private markPassage(key: string): EffectView | null {
    if (!this.passagePos) return null;
    const { x, y } = middleOf(this.passagePos);
    return this.effectLayer.addChild(EffectView.create()).pos(x, y).setData(key, true, true);
  }

  private playCell(cell: AncientCell): void {
    if (cell.status === AncientCell.PASSAGE) {
      this.playPrize(cell);
      return;
    }
    const { x, y } = middleOf(cell.pos);
    const award = cell.getCommonAward();
    TipsView.showEffect('ancient_lottery', this.effectLayer, x, y);
    this.frameOnce(SHOWS.usual, this, () => cell.update(), [], false);
    this.unshown.delete(cell);
    if (award) TipsView.showItemTip(award.id, String(award.num), 0, AWARD_TIP.y, AWARD_TIP.color);
    if (cell.status !== AncientCell.CRATER) return;
    const blast = () => TipsView.showEffect('ancient_bomb', this.effectLayer, x, y, { scale: 2 });
    this.frameOnce(REST.bomb, this, blast, [], false);
  }

  /** What lies around a bomb opens after its blast. Another bomb there goes off, too, and opens nothing. */
  private openAround(others: readonly AncientCell[]): void {
    const speed = GameConfig.getEffectTemplate('ancient_bomb')?.speed ?? 1;
    this.lock(true);
    this.frameOnce(REST.bomb + REST.blast * speed, this, () => {
      this.lock(false);
      for (const cell of others) this.playCell(cell);
    });
  }

  /** The board takes no taps until the award shows, or the way down would lead past it. */
  private playPrize(cell: AncientCell): void {
    const { effectLayer } = this;
    const { x, y } = middleOf(cell.pos);
    const place = this.globalToLocal(effectLayer.localToGlobal(new Point(x, y)));
    this.lock(true);
    this.frameOnce(SHOWS.prize, this, () => cell.update(), [], false);
    letNightFall(this, () => {
      TipsView.showEffect('ancient_lottery', effectLayer, x, y);
      this.frameOnce(REST.award, this, this.endPrize, [cell]);
    });
    TipsView.showEffect('ancient_final', this, place.x, place.y, { scale: 2 });
  }

  private endPrize(cell: AncientCell): void {
    this.lock(false);
    this.unshown.delete(cell);
    this.drawPrize();
    this.showPassage();
    Dispatcher.dispatch(this, 'SHOW_FINAL_AWARD');
  }

  private lock(isLocked: boolean): void {
    this.cellList.mouseEnabled = !isLocked;
  }

  private drawTip(): void {
    const { ancientData: data } = GameData;
    showRedDot(this.acquireBtn, data.hasFlag(AncientData.FLAG_QUESTS), 96, 14);
    showRedDot(this.giftBtn, data.hasFlag(AncientData.FLAG_GIFT), 96, 14);
  }
}

const middleOf = (pos: number) => ({
  x: (((pos - 1) % COLUMNS) + 0.5) * CELL,
  y: (Math.floor((pos - 1) / COLUMNS) + 0.5) * CELL,
});
