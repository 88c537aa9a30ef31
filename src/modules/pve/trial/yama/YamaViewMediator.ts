import { Facade } from '@/core/mvc';
import { AlertContext, AlertView, CommonRuleView, TipsView } from '@/core/ui';
import { Point } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import type { YamaTier } from '@/model/meta/trial/YamaTier';
import { FightService } from '@/model/service/pve/fight/FightService';
import { YamaDailyAwardCmd, YamaMyOwnerCmd, YamaOwnerCmd } from '../../commands';
import { YamaPlaceMediator } from './YamaPlaceMediator';
import { YamaPointView } from './YamaPointView';
import { TREE_RANK, type YamaView } from './YamaView';

const [TIER_FIGHT, OWNER_FIGHT] = [37, 38];
const RULE = 7431;
const SEEN = 'YAMA_TIER_TIP';
/** Above the middle of the stage. */
const WORDS = 180;

export class YamaViewMediator extends YamaPlaceMediator<YamaView> {
  protected readonly isBoss = false;
  protected readonly rankType = TREE_RANK;
  /** The tier that the player held when the screen last heard of it; 0 for none. */
  private heldTier = 0;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.attackBtn.on('click', this, () => this.onAttack(true));
    view.selectBtn.on('click', this, this.onChangeSelect);
    view.nextBtn.on('click', this, this.onNext);
    view.infoBtn.on('click', this, () => YamaMyOwnerCmd.start());
    view.awardBtn.on('click', this, () => YamaDailyAwardCmd.start());
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.on(YamaPointView.ON_YAMA_OWNER, this, this.onOwner);
    view.on(YamaPointView.NOTICE_OWNER_OVER, this, () => this.yama.getYamaInfo());
    for (const type of [TIER_FIGHT, OWNER_FIGHT]) {
      this.getService(FightService).registerFightEnd(type, (record: FightRecord) => this.onFightEnd(record));
    }
    Facade.notify('YAMA_STAGE_CLOSE_BOSS');
    // Each day all owners begin anew.
    this.endReminder(GameData.profile.id + SEEN, () => this.yama.getYamaInfo());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('YAMA_DATA_REFRESH', this.refreshView);
    this.onNotify('YAMA_STAGE_CLOSE_FLOOR', () => this.closeHandler());
    this.onNotify('YAMA_AWARD_REFRESH', () => this.view.showTip());
    this.onNotify('YAMA_OWNER_REFRESH', this.refreshOther);
  }

  override onRemove(): void {
    for (const type of [TIER_FIGHT, OWNER_FIGHT]) this.getService(FightService).registerFightEnd(type, null);
    super.onRemove();
  }

  override onReconnected(): void {
    this.yama.getYamaInfo();
  }

  /** `first`: the player has tapped, and wants to arrange his heroes. */
  private onAttack(first: boolean): void {
    const { yamaTierData } = GameData;
    if (first && yamaTierData.canAllAttack()) this.yama.allAttack();
    else this.yama.attackPoint(yamaTierData.autoAttack, first);
  }

  private onChangeSelect(): void {
    GameData.yamaTierData.autoAttack = this.view.selectBtn.selected;
  }

  private onFightEnd(record: FightRecord): void {
    const { view } = this;
    const { yamaTier, yamaMap, autoAttack } = GameData.yamaTierData;
    view.selectBtn.selected = autoAttack;
    if (!record.isWin()) return;
    if (record.type === TIER_FIGHT) {
      yamaMap[yamaTier]?.update();
      view.oldYamaTier = yamaTier;
      view.drawOther();
      if (record.resultConfirm) this.onAttack(false);
    } else this.showOwnerEffect();
    yamaMap[yamaTier + 1]?.update();
  }

  private refreshView(): void {
    this.heldTier = GameData.yamaTierData.myYama?.tier ?? 0;
    this.view.initPoint();
  }

  /** A tier that nobody held becomes the player's without a fight. */
  private refreshOther(): void {
    const { yamaTierData, fightData } = GameData;
    const { heldTier } = this;
    this.heldTier = yamaTierData.myYama?.tier ?? 0;
    this.view.updateYama();
    if (this.heldTier && this.heldTier !== heldTier && !fightData.fight) this.showOwnerEffect();
  }

  private showOwnerEffect(): void {
    const { infoBg, width, height } = this.view;
    TipsView.showTextTweenEffect('yama_owner_succ', { x: width / 2, y: height / 2 - WORDS });
    const status = infoBg.localToGlobal(new Point((infoBg.width * 3) / 4, infoBg.height / 2), true);
    TipsView.showFlyEffect(null, status);
  }

  private onOwner(tier: YamaTier): void {
    const { profile, yamaTierData } = GameData;
    if (tier.ownerId === profile.id) TipsView.showAlert('您已經是當前層層主');
    else if (tier.tier <= yamaTierData.yamaTier + 1) YamaOwnerCmd.start(tier);
  }

  /** Who leaves a segment leaves his tier in it, too. */
  private onNext(): void {
    const { yamaTierData: data } = GameData;
    const next = data.getNextYamaTemplate();
    if (!next || next.stage === data.yamaStage) return;
    const goOn = () => this.yama.getNextStageInfo();
    const question = '進入下一段會放棄當前層主位置，是否確認進入？';
    if (data.myYama) AlertView.confirm(new AlertContext(question, goOn, null, 'center'));
    else goOn();
  }
}
