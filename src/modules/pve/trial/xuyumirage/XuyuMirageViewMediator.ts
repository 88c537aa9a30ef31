import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { XuyuMirageEvent } from '@/model/meta/trial/XuyuMirageEvent';
import { XuyuMirageService } from '@/model/service/pve/trial/XuyuMirageService';
import { DialogueCmd, RankTypeCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { XuyuMirageDoubleAwardCmd, XuyuMirageResetCmd, XuyuMirageShopCmd } from '../../commands';
import type { GradeStop, XuyuMirageView } from './XuyuMirageView';

const RULE = 1501;
const MIRAGE_RANK = 22;

export class XuyuMirageViewMediator extends AbstractFullPopupMediator<XuyuMirageView> {
  override closeWhenFullPopup = false;
  override hideWhenShowFight = true;

  /** Who has been shown already, by his id. */
  private offered = 0;
  /** Who has got his answer. If it was lost, the server names him anew. */
  private answered: XuyuMirageEvent | null = null;
  private readonly mirage = this.getService(XuyuMirageService);

  override onRegister(): void {
    super.onRegister();
    const { view, mirage } = this;
    mirage.getXuyuMirageData();
    view.on('ATTACK_POINT', this, (id: number) => this.isStopped() || mirage.attackTarget(id));
    view.on('ALL_FIGHT', this, () => this.isStopped() || mirage.allAttack());
    view.on('OPEN_BOX', this, () => mirage.receiveTargetAward());
    view.on('E_CLICK', this, this.onAward);
    view.topBtn.on('click', this, () => RankTypeCmd.start(MIRAGE_RANK));
    view.doubleAwardBtn.on('click', this, () => XuyuMirageDoubleAwardCmd.start());
    view.resetBtn.on('click', this, this.onReset);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.setData(GameData.xuyuMirageData);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('XUYU_MIRAGE_FIGHT_WIN', this.onWin);
    this.onNotify('XUYU_MIRAGE_GET_NEW_TARGET', ({ data: target }) => {
      this.view.drawRefreshTarget(target);
      this.checkEvent();
    });
    const moments = ['XUYU_MIRAGE_LOAD_DATA_SUCC', 'XUYU_MIRAGE_EVENT', 'FIGHT_ENDED'] as const;
    for (const moment of moments) this.onNotify(moment, this.checkEvent);
  }

  override onReconnected(): void {
    this.mirage.getXuyuMirageData();
  }

  /** The way goes on at once, unless the beaten have left a box. */
  private onWin(): void {
    const { view, mirage } = this;
    if (!GameData.xuyuMirageData.receivable) {
      mirage.getNextTarget();
      return;
    }
    view.draw();
    view.pointMap[1]?.refreshBox();
  }

  /** Whoever waits on the way is answered before the next fight. */
  private isStopped(): boolean {
    if (!GameData.xuyuMirageData.getForceEvent()) return false;
    this.offered = 0;
    this.answered = null;
    this.checkEvent();
    return true;
  }

  private checkEvent(): void {
    const event = GameData.xuyuMirageData.getForceEvent();
    if (!event) this.offered = 0;
    if (!event || !this.view.visible || GameData.fightData.fight) return;
    if (event.id === this.offered || event === this.answered) return;
    this.offered = event.id;
    if (event.getTemplate()?.type === XuyuMirageEvent.SHOP) XuyuMirageShopCmd.start(event);
    else this.startTalk(event);
  }

  private startTalk(event: XuyuMirageEvent): void {
    const { type, dialogueId, consume, awardParam } = event.getTemplate()!;
    const item = consume?.getTemplate();
    const price = item ? `<${item.getHexColorInBright()}>${consume!.num}${item.name}<#n>` : '';
    const fallen = GameData.xuyuMirageData
      .getReviveWarriorList()
      .map(
        (warrior) => `<${ColorTemplate.getHexColorInBright(warrior.getColor())}>${warrior.getFormTemplate().name}<#n>`,
      );
    const gain = type === XuyuMirageEvent.REVIVE ? fallen.join('、') : String(awardParam);
    const link = '<rt:path,xuyuMirageWarrior,2>查看夥伴</rt>';
    const end = (context: DialogueContext) => this.finishEvent(context);
    const contextParams = [{ detailIndex: 0, leftParam: [price, gain, link], rightParam: [] }];
    DialogueCmd.start(DialogueContext.create([dialogueId], end, { left: end, contextParams }));
  }

  private finishEvent({ params }: DialogueContext): void {
    const event = GameData.xuyuMirageData.getForceEvent();
    this.offered = 0;
    if (!params || !event) return;
    this.answered = event;
    if (params.type !== 'xuyuEventBuy') this.mirage.finishForceEvent(0);
    else if (event.getTemplate()?.type === XuyuMirageEvent.REVIVE) this.mirage.reviveEvent();
    else this.mirage.finishForceEvent(1);
  }

  private onAward({ template }: GradeStop): void {
    if (GameData.xuyuMirageData.isAwardDue(template)) this.mirage.receiveStageAward(template.stage);
  }

  private onReset(): void {
    const { xuyuMirageData: data, profile } = GameData;
    if (data.getPointAwardCountUnreceived() > 0) TipsView.showAlert('請先領取進度獎勵');
    else if (data.receivable) TipsView.showAlert('請先領取關卡獎勵');
    else if (data.hasDoubleReceive()) TipsView.showAlert('請先領取雙倍獎勵');
    else if (profile.getCd(CounterId.XUYU_RESETS).getValue() <= 0) TipsView.showAlert('重置次數不足');
    else if (data.isSurvive() || data.canBuyDouble()) XuyuMirageResetCmd.start();
    else this.mirage.resetXuyuMirageData();
  }
}
