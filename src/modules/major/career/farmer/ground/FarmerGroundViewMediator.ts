import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { AwardResultView, CommonRuleView, type Goods, TipsView } from '@/core/ui';
import { FarmEvent } from '@/model/meta/career/FarmEvent';
import { FarmLand } from '@/model/meta/career/FarmLand';
import type { FarmOtherLand } from '@/model/meta/career/FarmOtherLand';
import { GameData } from '@/model/meta/GameData';
import type { FarmReapContext } from '@/model/service/common/career/FarmerService';
import { FarmerService } from '@/model/service/common/career/FarmerService';
import { AbstractPopupMediator } from '@/view';
import { FarmerUnlockCmd, FarmLogCmd } from '../../../commands';
import { FARMER } from '../farmer';
import { FarmOtherListView } from '../visit/FarmOtherListView';
import { FarmOtherListViewMediator } from '../visit/FarmOtherListViewMediator';
import { FarmerGroundSeedView } from './FarmerGroundSeedView';
import { FarmerGroundSeedViewMediator } from './FarmerGroundSeedViewMediator';
import type { FarmerGroundView } from './FarmerGroundView';
import { openSeedShop } from './openSeedShop';

/** A good harvest flies as many icons. */
const [ICONS_EACH, MOST_ICONS] = [5, 60];
/** The scores of several harvests show together. */
const SCORES_AFTER_MS = 1200;
const EFFECTS: Record<number, string> = { [FarmEvent.WORMS]: 'farm_worm', [FarmEvent.DROUGHT]: 'farm_water' };

/** What the player does on his farm, and on those that he visits. */
export class FarmerGroundViewMediator extends AbstractPopupMediator<FarmerGroundView> {
  /** The tap that has opened the seeds goes on to the ground. */
  private openSeedFlag = false;
  private scoreList: Goods[] = [];

  override onRegister(): void {
    const { view } = this;
    const service = this.getService(FarmerService);
    super.onRegister();
    view.on('E_CLICK_LAND', this, this.onLand);
    view.on('E_REAP', this, this.onReap);
    view.on('E_WATER', this, (land: FarmLand) => service.finishEvent(land, FarmEvent.DROUGHT));
    view.on('E_WORM', this, (land: FarmLand) => service.finishEvent(land, FarmEvent.WORMS));
    view.on('E_UPGRADE', this, ({ pos }: FarmLand) => service.upgradeLand(pos));
    view.on('click', this, this.onGround);
    view.allReapBtn.clickHandler = () => service.allReap();
    view.otherBtn.clickHandler = () => service.getFarmList();
    view.storeBtn.clickHandler = openSeedShop;
    view.logBtn.clickHandler = () => FarmLogCmd.start();
    view.ruleBtn.clickHandler = () => CommonRuleView.alert(FARMER.rule);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FARM_OPEN_OTHER_LIST', () => this.showFarms());
    this.onNotify('FARM_OPEN_OTHER_FARM', ({ data }) => this.visit(data));
    this.onNotify('FARM_BACK_SELF_FARM', () => this.visit(null));
    this.onNotify('FARM_REAP_SUCC', ({ data }) => this.showHarvest(...data));
    this.onNotify('FARM_FINISH_WATER', ({ data: { type, pos, awardItem } }) => {
      this.view.landMap[pos]?.showEffect(EFFECTS[type], awardItem);
    });
    this.onNotify('FARM_LAND_UPGRADE', ({ data: { pos } }) => {
      this.view.landMap[pos]?.showEffect('furniture_upgrade', [], (frame) => this.view.onFrame(pos, frame));
    });
  }

  /** The answer to a seed or an upgrade may have got lost with the line. */
  override onReconnected(): void {
    this.view.draw();
  }

  /** On somebody else's farm only the signs over a plot act. */
  private onLand(land: FarmLand): void {
    if (!land.isSelf()) return;
    if (land.isLocked()) {
      if (land.hasFlag(FarmLand.FLAG_UNLOCK)) FarmerUnlockCmd.start(land);
    } else if (land.plant <= 0) this.showSeeds(land);
    else if (land.canReap()) this.onReap(land);
  }

  private onReap(land: FarmLand): void {
    const service = this.getService(FarmerService);
    if (land.isSelf()) {
      service.reap(land);
      return;
    }
    const { profile, careerData } = GameData;
    if (land.stealNum >= FarmLand.MOST_THEFTS) TipsView.showAlert('這顆作物被偷得太多了，行行好吧！');
    else if (land.stealProfiles.includes(profile.id)) TipsView.showAlert('已經摘過了，不要貪得無厭！');
    else if (careerData.farmerInfo.otherFarmMap[land.profileId]) TipsView.showAlert('不能偷取本服玩家');
    else if (profile.getCd(CounterId.FARM_THEFTS).getValue() <= 0) TipsView.showAlert('今日偷取已達上限');
    else service.steal(land.profileId, land.pos);
  }

  private showHarvest(harvests: readonly FarmReapContext[], scores: readonly Goods[]): void {
    for (const { pos, itemTemplateId, itemNum } of harvests) {
      this.view.awardFly(pos, itemTemplateId, Math.min(itemNum * ICONS_EACH, MOST_ICONS));
    }
    this.scoreList.push(...scores);
    if (this.scoreList.length) this.view.timerOnce(SCORES_AFTER_MS, this, this.showScores);
  }

  private showScores(): void {
    AwardResultView.alert({ awardList: this.scoreList.splice(0) });
  }

  private get seeds(): FarmerGroundSeedViewMediator | null {
    return Facade.getMediator(FarmerGroundSeedViewMediator);
  }

  private showSeeds(land: FarmLand): void {
    if (this.seeds) return;
    this.openSeedFlag = true;
    const seeds = new FarmerGroundSeedView(land);
    this.view.lay(seeds);
    this.registerMediator(new FarmerGroundSeedViewMediator(seeds));
  }

  private onGround(): void {
    if (!this.openSeedFlag) this.seeds?.closeHandler();
    this.openSeedFlag = false;
  }

  private showFarms(): void {
    const { view } = this;
    const { farmOtherLand } = view;
    if (farmOtherLand) this.visit(view.farmerInfo.getFarmOtherLand(farmOtherLand.profileId));
    if (Facade.hasMediator(FarmOtherListViewMediator)) return;
    const list = new FarmOtherListView();
    view.lay(list);
    this.registerMediator(new FarmOtherListViewMediator(list));
  }

  private visit(farm: FarmOtherLand | null): void {
    if (farm !== this.view.farmOtherLand) this.view.openOtherFarm(farm);
  }
}
