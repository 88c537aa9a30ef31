import { ButtonSlideData, ButtonSlideTableView } from '@/component';
import type { Named } from '@/component/layout';
import { UNRANKED } from '@/component/rank/Ranked';
import { ArenaRankAwardTemplate } from '@/conf/trial/ArenaRankAwardTemplate';
import type { Rect, Sprite } from '@/engine';
import type { GuideClient } from '@/interfaces/GuideClient';
import { GameData } from '@/model/meta/GameData';
import type { ArenaData } from '@/model/meta/trial/ArenaData';
import { AREA_ARENA_FEATURE } from '@/model/meta/trial/trialPlaces';
import { follow } from '@/model/meta/Updater';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './ArenaAwardPreviewView.layout';
import { ArenaAwardPreviewViewItem } from './ArenaAwardPreviewViewItem';
import { TierBadge } from './TierBadge';

export const GUIDE_RECEIVE = 12305;
const LADDER = 1;
const TIERS = 0;
/** By their type. */
const GROUPS = [
  { name: '段位獎勵', tip: '最佳排名達到段位即可手動領取' },
  { name: '每日獎勵', tip: '每日20點根據當前排名由信箱發放' },
  { name: '每週獎勵', tip: '每週日20點根據當前排名由信箱發放' },
];
const LIST_TOP = { underTabs: 340, alone: 274 };
const SCROLL_MS = 400;

export interface ArenaAwardPreviewView extends Named<typeof layout> {}

/** What the ranks bring: once for the best that was reached, and each day and week for the one that is held. */
export class ArenaAwardPreviewView extends AbstractPopup implements GuideClient {
  /** The list is a new one to the player, so it stands at his place at once. */
  switchOpen = true;
  private group = TIERS;
  private readonly tabBar = new ButtonSlideTableView();
  private readonly badge = new TierBadge();

  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = ArenaAwardPreviewViewItem;
    this.badgeBox.addChild(this.badge);
    this.tabBox.addChild(this.tabBar).setData(GROUPS.map(({ name }, type) => new ButtonSlideData(name, type)));
  }

  setData(arenaData: ArenaData): void {
    follow(this, arenaData, this.onUpdate);
    this.onUpdate();
  }

  selectGroup(type: number): void {
    const { arenaData } = GameData;
    const isTiers = type === TIERS;
    const rank = isTiers ? arenaData.bestRank : arenaData.arenaRank;
    const tier = ArenaRankAwardTemplate.getTemplateByRank(rank, LADDER);
    const entries = isTiers ? arenaData.rankAwardList : ArenaRankAwardTemplate.getAwardList(type, LADDER);
    this.group = type;
    this.tipLabel.text = GROUPS[type].tip;
    this.rankTitle.text = isTiers ? '我的最佳排名' : '我的排名';
    this.rankLabel.text = arenaData.isRanked ? String(rank) : UNRANKED;
    this.tierLabel.text = tier?.getLevelName() ?? '';
    this.badge.setData(tier);
    this.awardList.array = [...entries];
    this.scrollTo(arenaData.getScrollToNum(entries, type));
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

  /** Once the arena between the servers is open, that one pays by the day and the week. */
  private onUpdate(): void {
    const hasGroups = !GameData.featureData.isFeatureOpen(AREA_ARENA_FEATURE);
    this.tabBox.visible = hasGroups;
    this.listBox.top = hasGroups ? LIST_TOP.underTabs : LIST_TOP.alone;
    this.tabBar.onGroupSelected(TIERS);
    this.selectGroup(TIERS);
  }

  private scrollTo(index: number): void {
    if (index < 0) return;
    if (this.switchOpen) this.awardList.scrollTo(index);
    else this.awardList.tweenTo(index, SpeedUtil.transformTime(SCROLL_MS));
    this.switchOpen = false;
  }
}
