import { cellOf, ListEntrance, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { UNRANKED } from '@/component/rank/Ranked';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GUIDED_GOOD } from '@/model/meta/shop/ShopData';
import type { ArenaData } from '@/model/meta/trial/ArenaData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import type { GuideClient } from '@/view/GuideClient';
import { ArenaAwardPreviewViewMediator } from './ArenaAwardPreviewViewMediator';
import { ArenaRankView } from './ArenaRankView';
import type layout from './ArenaView.layout';
import { ArenaViewItem } from './ArenaViewItem';
import { DOT, LadderView } from './LadderView';

const [GUIDE_ATTACK, GUIDE_AWARD, GUIDE_SHOP] = [12604, 12304, 19004];
/** From the left: place, x, width, height. On the lowest stage the way into the chat stands beside the second's medal. */
const POINT_LIST = [
  [2, 64, 194, 122],
  [1, 262, 196, 152],
  [3, 462, 194, 104],
];

export interface ArenaView extends Named<typeof layout> {}

/** The three best, and those whom the player may challenge. */
export class ArenaView extends LadderView implements GuideClient {
  private top3ViewList: ArenaRankView[] = [];
  private entrance!: ListEntrance;
  private arenaData: ArenaData | null = null;

  override createChildren(): void {
    super.createChildren();
    const { top3View, playerList } = this;
    this.top3ViewList = POINT_LIST.map(([place, x, width, height]) =>
      top3View.addChild(new ArenaRankView(place, width, height)).pos(x, top3View.height - height),
    );
    playerList.itemRender = ArenaViewItem;
    this.entrance = new ListEntrance(playerList, 'slide', { cycle: 5, delay: 0 });
    this.areaArenaBtn.visible = GameData.featureData.isFeatureOpen(FeatureId.AREA_ARENA);
    follow(this, GameData.featureData.getFeature(FeatureId.AREA_ARENA_AWARDS), this.drawAreaDot);
    this.drawAreaDot();
  }

  setData(arenaData: ArenaData): void {
    this.arenaData = arenaData;
    follow(this, arenaData, this.onUpdate);
    this.onUpdate();
  }

  getGuideList(): number[] {
    return [GUIDE_ATTACK, GUIDE_AWARD, GUIDE_SHOP];
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    if (!this.visible) return null;
    const { arenaData, profile, shopData } = GameData;
    if (id === GUIDE_ATTACK && arenaData.cd.getValue() > 0) {
      return cellOf(this.playerList, ArenaViewItem, (player) => player.id !== profile.id)?.attackBtn ?? null;
    }
    if (id === GUIDE_AWARD && this.feature?.displayTipNum) return this.awardPreviewBtn;
    if (id !== GUIDE_SHOP || Facade.getMediator(ArenaAwardPreviewViewMediator)) return null;
    return shopData.getShopItem(GUIDED_GOOD)?.canBuy() ? this.shopBtn : null;
  }

  private drawAreaDot(): void {
    const { displayTipNum } = GameData.featureData.getFeature(FeatureId.AREA_ARENA_AWARDS);
    showRedDot(this.areaArenaBtn, displayTipNum > 0, DOT.x, DOT.y);
  }

  private onUpdate(): void {
    const { arenaData, playerList } = this;
    if (!arenaData) return;
    const players = arenaData.getPlayerList();
    // While no ladder is known, the stands keep who stood there.
    const best = arenaData.top3.length ? arenaData.getPlayerListTop3() : [];
    for (const [i, player] of best.entries()) this.top3ViewList[i].setPlayer(player);
    if (players.length && players !== playerList.array) {
      playerList.array = players;
      this.entrance.replay();
    }
    const rank = arenaData.isRanked ? arenaData.arenaRank : UNRANKED;
    writeIn(this.rankBox, GameResource.fill('我的排名：<#g>{0}<#n>', rank), {
      on: 'dark',
      font: 'title',
      size: 26,
    });
  }
}
