import { CdContext, CdView, cellOf, ListEntrance, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { UNRANKED } from '@/component/rank/Ranked';
import { Facade } from '@/core/mvc';
import { Rect, type Sprite } from '@/engine';
import type { GuideClient } from '@/interfaces/GuideClient';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { ShopGroup } from '@/model/meta/shop/ShopGroup';
import type { ArenaData } from '@/model/meta/trial/ArenaData';
import { AREA_ARENA_FEATURE } from '@/model/meta/trial/trialPlaces';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { UIUtil } from '@/utils/UIUtil';
import { AbstractFullPopup } from '@/view';
import { ArenaAwardPreviewViewMediator } from './ArenaAwardPreviewViewMediator';
import { ArenaRankView } from './ArenaRankView';
import type layout from './ArenaView.layout';
import { ArenaViewItem } from './ArenaViewItem';

const CHALLENGE_ITEM = 10300002;
const [GUIDE_ATTACK, GUIDE_AWARD, GUIDE_SHOP] = [12604, 12304, 19004];
const GUIDED_GOODS = 101016;
/** From the left: place, x, width, height. */
const POINT_LIST = [
  [2, 12, 222, 122],
  [1, 238, 244, 152],
  [3, 486, 222, 104],
];
const GAP = 12;
const DOT = { x: 86, y: 12 };

export interface ArenaView extends Named<typeof layout> {}

/** The three best, and those whom the player may challenge. */
export class ArenaView extends AbstractFullPopup implements GuideClient {
  private readonly cdView = new CdView();
  private top3ViewList: ArenaRankView[] = [];
  private entrance!: ListEntrance;
  private arenaData: ArenaData | null = null;
  private shopGroup: ShopGroup | null = null;
  private feature: Feature | null = null;

  override createChildren(): void {
    super.createChildren();
    const { top3View, playerList, addBtn, cdView } = this;
    const { cd } = GameData.arenaData;
    this.top3ViewList = POINT_LIST.map(([place, x, width, height]) =>
      top3View.addChild(new ArenaRankView(place, width, height)).pos(x, top3View.height - height),
    );
    playerList.itemRender = ArenaViewItem;
    this.entrance = new ListEntrance(playerList, 'slide', { cycle: 5, delay: 0 });
    addBtn.hitArea = new Rect(-GAP, -GAP, addBtn.width + 2 * GAP, addBtn.height + 2 * GAP);
    this.areaArenaBtn.visible = GameData.featureData.isFeatureOpen(AREA_ARENA_FEATURE);
    const iconTex = UIUtil.getSmallItemUrl(CHALLENGE_ITEM);
    const colors = { fontColor: onDark.text, cdFontColor: onDark.number };
    cdView.setContext(new CdContext({ cd, desc: '挑戰次數：', itemTemplateId: CHALLENGE_ITEM, iconTex, ...colors }));
    this.cdBox.addChild(cdView);
    cd.onUpdate(this, this.refreshCdViewPos);
    this.refreshCdViewPos();
  }

  setData(arenaData: ArenaData): void {
    this.arenaData = arenaData;
    follow(this, arenaData, this.onUpdate);
    this.onUpdate();
  }

  setShopGroup(shopGroup: ShopGroup | null): void {
    this.shopGroup = shopGroup;
    follow(this, shopGroup, this.checkTipNum);
    this.checkTipNum();
  }

  setFeature(feature: Feature): void {
    this.feature = feature;
    follow(this, feature, this.checkRankTip);
    this.checkRankTip();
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
    return shopData.getShopItem(GUIDED_GOODS)?.canBuy() ? this.shopBtn : null;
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
    writeIn(this.rankBox, GameResource.getResource('我的排名：<#g>{0}<#n>', rank), {
      on: 'dark',
      font: 'title',
      size: 26,
    });
  }

  private refreshCdViewPos(): void {
    const { cdBox, refreshBtn } = this;
    cdBox.x = this.addBtn.x - GAP - this.cdView.width;
    refreshBtn.x = cdBox.x - GAP - refreshBtn.width;
  }

  private checkTipNum(): void {
    showRedDot(this.shopBtn, !!this.shopGroup?.selfTipNum, DOT.x, DOT.y);
  }

  private checkRankTip(): void {
    showRedDot(this.awardPreviewBtn, !!this.feature?.displayTipNum, DOT.x, DOT.y);
  }
}
