/*
 * Connects the beast's page with the festival service: taps become requests, and the service's
 * notices become throws on the view. The chosen firecracker lives in the shared record, so each
 * change of it goes through the record's update, which the cells follow. A blow that changes the
 * beast's state first stops automatic throwing and locks the attack buttons; the view takes on the
 * new state only after the firecracker has landed, and then a fitting firecracker is chosen.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { RuleId } from '@/conf/feature/RuleId';
import { AlertContext, CommonRuleView, TipsView } from '@/core/ui';
import type { FloorAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import type { BeastHit } from '@/model/service/activity/festival/FestivalBeastService';
import { ItemPathCmd } from '@/modules/common/commands';
import { FestivalMonsterChildCmd } from '../../commands';
import type { AwardStop } from '../../shared/stops';
import { AutoUse } from '../AutoUse';
import { FestivalMonsterMediator } from './FestivalMonsterMediator';
import type { FestivalMonsterView } from './FestivalMonsterView';

const STRONGER_TIP = 'ALERT_TIP_FESTIVAL_MONSTER_COMBO';
/** The player takes note of how the beast is, and acts then. */
const LOCK_MS = 1000;
/**
 * Counted from the landing, while the lock is counted from the arrival of the result.
 */
const CHANGE_MS = 200;

export class FestivalMonsterViewMediator extends FestivalMonsterMediator<FestivalMonsterView> {
  override hideTopChat = true;

  /**
   * Calls back for each automatic throw; onAttMonster starts it and cancelAuto stops it.
   */
  private readonly auto = new AutoUse(this.view, () => this.attackByItself());
  private isLocked = false;
  /** The stronger firecracker at which a hint points; 0: none. */
  private biggestBanger = 0;

  private get record() {
    return GameData.festivalData.beast;
  }

  override onRegister(): void {
    super.onRegister();
    const { view, record } = this;
    view.setData(record);
    view.autoCheckBox.selected = record.autoMonster;
    view.on('BANGER_SELECT', this, this.selectBanger);
    view.on('E_CLICK', this, ({ record: award }: AwardStop<FloorAward>) =>
      this.festival.receiveMonsterStageAward(award),
    );
    // Ticking the box throws nothing yet, it only decides what the next tap on the attack button
    // does. Clearing it also ends a run that is under way.
    view.autoCheckBox.on('click', this, () => {
      record.autoMonster = view.autoCheckBox.selected;
      if (!record.autoMonster) this.cancelAuto();
    });
    view.attBtn.on('click', this, this.onAttMonster);
    view.comboBtn.on('click', this, this.onCombo);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RuleId.FESTIVAL_BEAST));
    view.giftBtn.on('click', null, () => FestivalMonsterChildCmd.start(FeatureId.BEAST_PACKS));
    view.exchangeBtn.on('click', null, () => FestivalMonsterChildCmd.start(FeatureId.BEAST_EXCHANGE));
    view.rankBtn.on('click', null, () => FestivalMonsterChildCmd.start(FeatureId.BEAST_RANKS));
    // The first opening loads the data the same way as a later start. The choice right after it
    // works with what the record already holds; if that leaves none chosen, the template notice
    // tries again.
    this.onStartAgain();
    this.chooseBanger();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_MONSTER_ATT_SUCC', ({ data }) => this.onAttSucc(data));
    // Only a refused throw ends the run; other refused requests leave it going.
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'attMoster' && this.cancelAuto());
    this.onNotify('FESTIVAL_MONSTER_GET_TEMPLATE', () => {
      this.view.setData(this.record);
      // The firecrackers may come after the page has opened.
      if (!this.record.monsterSelectAtt) this.chooseBanger();
    });
  }

  /** Brings the beasts, and how the player stands with them. */
  override onStartAgain(): void {
    // The list of firecrackers is asked for only while it is empty, the beasts on every start.
    if (!this.record.monsterAttItems.length) this.festival.getMonsterAttData();
    this.festival.getMonsterTemplateList();
  }

  /** Blows may have fallen of which nothing was heard. */
  override onReconnected(): void {
    // The run stops first, so that it does not go on with an outdated record. Unlike a normal
    // start, this asks for the attack data even when the list is already filled.
    this.cancelAuto();
    this.festival.getMonsterAttData();
    this.festival.getMonsterTemplateList();
  }

  override onRemove(): void {
    this.hidePointer();
    super.onRemove();
  }

  private isHeld(bangerId: number): boolean {
    return GameData.itemData.getItemNum(bangerId) > 0;
  }

  /**
   * Relies on the list running from the weakest to the strongest, and gives 0 when none is held.
   */
  private get strongest(): number {
    return this.record.monsterAttItems.findLast((id) => this.isHeld(id)) ?? 0;
  }

  /**
   * A firecracker the player lacks does not become the chosen one; the tap opens the ways to get
   * it instead.
   */
  private selectBanger(id: number): void {
    if (id === this.biggestBanger) this.hidePointer();
    if (this.isHeld(id)) this.take(id);
    else ItemPathCmd.start(id);
  }

  /** On a weak beast the strongest is well spent, else the weakest. */
  private chooseBanger(): void {
    // With none in the bag the earlier choice stays, since both searches then give nothing and the
    // right side of `||` is used.
    const weakest = this.record.monsterAttItems.find((id) => this.isHeld(id));
    this.take((this.view.isWeak ? this.strongest : weakest) || this.record.monsterSelectAtt);
  }

  private take(bangerId: number): void {
    this.record.monsterSelectAtt = bangerId;
    this.record.update();
  }

  /**
   * While a run is on, the same button ends it, so this is checked before the box that would start
   * one. During the lock a tap does nothing.
   */
  private onAttMonster(): void {
    const { view } = this;
    if (this.isLocked) return;
    if (view.isAuto) {
      this.cancelAuto();
      return;
    }
    if (this.record.autoMonster) {
      view.isAuto = true;
      view.refresh();
      this.auto.start();
    } else this.attack();
  }

  /**
   * The timer is stopped in any case, but the view is redrawn only if a run was showing.
   */
  private cancelAuto(): void {
    const { view } = this;
    this.auto.stop();
    if (!view.isAuto) return;
    view.isAuto = false;
    view.refresh();
  }

  /** Goes on with the weakest firecracker when the chosen ones are used up. */
  private attackByItself(): void {
    // For the list 36207001, 36207002, 36207003 with the first chosen but used up and only the
    // third held, `next` is 36207003, and take() moves the mark to it before the throw. With none
    // left the run ends and the ways to get the first of the list open.
    const { festival, record } = this;
    const { monsterSelectAtt: chosen, monsterAttItems: bangers } = record;
    const next = festival.hasBanger(chosen) ? chosen : bangers.find((id) => festival.hasBanger(id));
    this.hidePointer();
    if (next) {
      if (next !== chosen) this.take(next);
      festival.attMoster(next);
    } else {
      this.cancelAuto();
      ItemPathCmd.start(bangers[0]);
    }
  }

  /**
   * A tap while a throw is still under way takes the hint down but sends nothing, so a double tap
   * costs one firecracker. With none chosen the player is told to choose, and with the chosen one
   * used up the ways to get it open.
   */
  private attack(): void {
    const { festival } = this;
    const { monsterSelectAtt: chosen } = this.record;
    this.hidePointer();
    if (festival.isThrowing()) return;
    if (!chosen) TipsView.showAlert('請選擇要使用的爆竹');
    else if (festival.hasBanger(chosen)) festival.attMoster(chosen);
    else ItemPathCmd.start(chosen);
  }

  private onCombo(): void {
    const { strongest } = this;
    const { monsterSelectAtt: chosen } = this.record;
    if (this.isLocked) return;
    // Asks only when a stronger one is held: with 36207001 chosen and 36207003 in the bag it does,
    // with 36207003 chosen it throws at once.
    const isWasted = !!chosen && !!strongest && strongest !== chosen;
    if (!isWasted || !GameData.checkLocalTipTime(STRONGER_TIP)) {
      this.attack();
      return;
    }
    const text = '年獸處於虛弱狀態，使用爆竹<#g>必定暴擊<#n><br>推薦使用<#g>更強力<#n>的爆竹';
    // Wraps both answers, so the tick is remembered whichever button is pressed.
    const answer = (act: () => void) => (isTicked: boolean) => {
      if (isTicked) GameData.setLocalTipTime(STRONGER_TIP);
      act();
    };
    const question = new AlertContext(
      text,
      answer(() => this.pointAt(strongest)),
      answer(() => this.attack()),
      'center',
    );
    this.askHere(
      Object.assign(question, {
        title: '提示',
        yesLabel: '前往更換',
        cancelLabel: '繼續使用',
        singleton: true,
        check: true,
        checkText: '今日登入期間不再提示',
        closeAnyWhere: false,
        closeRunCancel: false,
        until: () => this.removed,
      }),
    );
  }

  /**
   * Only points at the cell. The player must still tap it, and that tap takes the hint down
   * through selectBanger.
   */
  private pointAt(bangerId: number): void {
    const cell = this.view.cellOf(bangerId);
    if (!cell) return;
    this.biggestBanger = bangerId;
    TipsView.showGuideTip(cell);
  }

  /**
   * Touches the shared tip only if this page has put one up, so hints from elsewhere stay. Calling
   * it twice does no harm.
   */
  private hidePointer(): void {
    if (this.biggestBanger) TipsView.hideGuideTip();
    this.biggestBanger = 0;
  }

  /**
   * The lock starts as soon as the result arrives, before the firecracker flies, so no further
   * attack slips in while the page still shows the old state.
   */
  private onAttSucc(hit: BeastHit): void {
    const { view } = this;
    if (hit.changeWeak) {
      this.cancelAuto();
      this.isLocked = true;
      TipsView.showAlert(hit.weak ? '年獸進入了虛弱狀態，趕快乘勝追擊！' : '年獸恢復了元氣');
      view.timerOnce(LOCK_MS, this, this.unlock);
    }
    view.throwBanger(hit, () => {
      if (hit.changeWeak) view.timerOnce(CHANGE_MS, this, this.changeStatus, [hit.weak]);
    });
  }

  private unlock(): void {
    this.isLocked = false;
  }

  /**
   * The state must be set first, because chooseBanger reads it from the view: a fallen beast gets
   * the strongest firecracker, a risen one the weakest.
   */
  private changeStatus(isWeak: boolean): void {
    this.view.setWeak(isWeak);
    this.chooseBanger();
  }
}
