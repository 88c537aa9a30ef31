import { ButtonSlideData, ButtonSlideTableView } from '@/component';
import type { Named } from '@/component/layout';
import { UNRANKED } from '@/component/rank/Ranked';
import { FeatureId } from '@/conf/feature/FeatureId';
import { ArenaRankAwardTemplate } from '@/conf/trial/ArenaRankAwardTemplate';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ArenaRankAward } from '@/model/meta/trial/ArenaRankAward';
import { follow, type Updater } from '@/model/meta/Updater';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './ArenaAwardPreviewView.layout';
import { ArenaAwardPreviewViewItem } from './ArenaAwardPreviewViewItem';
import { TierBadge } from './TierBadge';

export const GUIDE_RECEIVE = 12305;
const TIERS = 0;
/** By their type. */
const GROUPS = [
  { name: '段位獎勵', tip: '最佳排名達到段位即可手動領取' },
  { name: '每日獎勵', tip: '每日20點根據當前排名由信箱發放' },
  { name: '每週獎勵', tip: '每週日20點根據當前排名由信箱發放' },
];
/** How high the popup is, and where the list begins in it: five rows have room. */
const UNDER_TABS = { height: 1060, top: 340 };
const ALONE = { height: 994, top: 274 };
const SCROLL_MS = 400;

/** Where the player stands on the ladder that pays. Ranks are 0 while he has none. */
export interface Standing {
  ladder: number;
  rank: number;
  bestRank: number;
  rankAwardList: ArenaRankAward[];
}

export interface ArenaAwardPreviewView extends Named<typeof layout> {}

/** What the ranks bring: once for the best that was reached, and each day and week for the one that is held. */
export class ArenaAwardPreviewView extends AbstractPopup implements GuideClient {
  /** The list is a new one to the player, so it stands at his place at once. */
  switchOpen = true;
  private group = TIERS;
  /** The row to which the list was led last. */
  private own = -1;
  private readonly tabBar = new ButtonSlideTableView();
  private readonly badge = new TierBadge();

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = ArenaAwardPreviewViewItem;
    this.badgeBox.addChild(this.badge);
    this.tabBox.addChild(this.tabBar).setData(GROUPS.map(({ name }, type) => new ButtonSlideData(name, type)));
  }

  setData(data: Updater): void {
    follow(this, data, this.onUpdate);
    this.onUpdate();
  }

  selectGroup(type: number): void {
    const { ladder, rank, bestRank, rankAwardList } = this.getStanding();
    const isTiers = type === TIERS;
    const shown = isTiers ? bestRank : rank;
    const tier = ArenaRankAwardTemplate.getTemplateByRank(shown || Number.MAX_SAFE_INTEGER, ladder);
    const entries = isTiers ? rankAwardList : ArenaRankAwardTemplate.getAwardList(type, ladder);
    this.group = type;
    this.tipLabel.text = GROUPS[type].tip;
    this.rankTitle.text = isTiers ? '我的最佳排名' : '我的排名';
    this.rankLabel.text = shown ? String(shown) : UNRANKED;
    this.tierLabel.text = tier?.getLevelName() ?? '';
    this.badge.setData(tier);
    this.awardList.array = [...entries];
    if (rank) this.leadTo(findOwn(entries, rank));
  }

  getGuideList(): number[] {
    return [GUIDE_RECEIVE];
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    if (id !== GUIDE_RECEIVE || !this.visible || this.group !== TIERS) return null;
    const rows = this.awardList.cells.filter((cell) => cell instanceof ArenaAwardPreviewViewItem);
    return rows.findLast(({ data }) => data?.state === 'due')?.button ?? null;
  }

  protected getStanding(): Standing {
    const { isRanked, arenaRank, bestRank, rankAwardList } = GameData.arenaData;
    return { ladder: 1, rank: isRanked ? arenaRank : 0, bestRank: isRanked ? bestRank : 0, rankAwardList };
  }

  /** Once the arena between the servers is open, that one pays by the day and the week. */
  protected hasGroups(): boolean {
    return !GameData.featureData.isFeatureOpen(FeatureId.AREA_ARENA);
  }

  private onUpdate(): void {
    const hasGroups = this.hasGroups();
    const group = hasGroups ? this.group : TIERS;
    this.tabBox.visible = hasGroups;
    const { height, top } = hasGroups ? UNDER_TABS : ALONE;
    this.height = height;
    this.layout();
    this.listBox.top = top;
    this.tabBar.onGroupSelected(group);
    this.selectGroup(group);
  }

  /** A claim leads on to the next tier. Whoever reads stays where he is. */
  private leadTo(index: number): void {
    if (index < 0) return;
    if (this.switchOpen) this.awardList.scrollTo(index);
    else if (this.group === TIERS && index !== this.own)
      this.awardList.tweenTo(index, SpeedUtil.transformTime(SCROLL_MS));
    this.switchOpen = false;
    this.own = index;
  }
}

/** What the player can claim or reach next, or the band of his rank. */
const findOwn = (entries: readonly (ArenaRankAward | ArenaRankAwardTemplate)[], rank: number): number =>
  entries.findIndex((entry) => (entry instanceof ArenaRankAward ? !entry.received : entry.holds(rank)));
