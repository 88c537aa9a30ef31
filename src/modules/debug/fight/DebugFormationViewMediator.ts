import { Facade } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import type { TextInput } from '@/engine';
import type { DebugFightFormation, DebugFightWarrior } from '@/model/meta/debug/DebugFightFormation';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ElfChangePositionCmd } from '@/modules/major/commands';
import { DataUtil } from '@/utils/DataUtil';
import { AbstractFullPopupMediator, openPopup } from '@/view';
import { DebugSimpleFormation } from '../DebugSimpleFormation';
import { MagicFightService } from '../MagicFightService';
import { DebugFightBgView } from './DebugFightBgView';
import { DebugFightPointView } from './DebugFightPointView';
import { DebugFightWarriorEditView } from './DebugFightWarriorEditView';
import type { DebugMove } from './DebugFightWarriorView';
import type { DebugFormationView } from './DebugFormationView';
import { DebugFightBgViewMediator, DebugFightPointViewMediator, DebugFightWarriorEditViewMediator } from './pickers';

const MANY = 100;
const ENDLESS = 9_999_999_999_999;
const RULES = '點擊己方角色可下陣，長按任何角色可修改屬性。<br/>拖動角色可換位，拖出陣外則下陣。';
/** How both sides are edited. The server fights it out. */
export class DebugFormationViewMediator extends AbstractFullPopupMediator<DebugFormationView> {
  private readonly magic = this.getService(MagicFightService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { editView } = view;
    view.init();
    view.refresh();
    view.on('E_SELECT', this, (element: number) => view.selectElement(element));
    view.on('FORMATION_POS', this, this.onClickPos);
    view.on('DEBUG_WARRIOR_CLICK', this, this.onRemovePos);
    view.on('E_EDIT', this, this.edit);
    view.on('ONCLICK_ELF', this, () => ElfChangePositionCmd.start());
    view.on('DEBUG_WARRIOR_MOVE', this, this.onWarriorChange);
    view.autoFormationBtn.on('click', this, this.onAutoFormation);
    view.startBtn.on('click', this, () => this.fight(1));
    view.formationGroupBtn.on('click', this, () => this.fight(MANY));
    for (const [button, run] of [
      [editView.defendBg, () => this.pickPoint(SIDE_DEFENDER)],
      [editView.attackBg, () => this.pickPoint(SIDE_ATTACKER)],
      [editView.fightBg, () => openPopup(DebugFightBgViewMediator, DebugFightBgView)],
      [editView.preBtn, () => this.step(-1)],
      [editView.nextBtn, () => this.step(1)],
      [editView.defaultBtn, () => this.magic.makeDebugFightTeam(GameData.profile.id, this.data.defender.playerId)],
      [view.fullHpBtn, this.onFullHp],
      [view.ruleBtn, () => AlertView.alert(new AlertContext(RULES))],
      [view.copyAttBtn, () => this.copy(this.data.attacker)],
      [view.copyDefBtn, () => this.copy(this.data.defender)],
    ] as const) {
      button.on('click', this, run);
    }
    editView.defendRateInput.on('blur', this, this.onRateChange);
    editView.attackRateInput.on('blur', this, this.onRateChange);
  }

  private get data() {
    return GameData.debugFightData;
  }

  private edit(warrior: DebugFightWarrior): void {
    openPopup(DebugFightWarriorEditViewMediator, DebugFightWarriorEditView, warrior);
  }

  private fight(count: number): void {
    this.magic.debugFight(count, !this.view.editView.elfCb.selected);
  }

  /** As it goes to the server. */
  private copy(side: DebugFightFormation): void {
    DataUtil.setClipboard(JSON.stringify(new DebugSimpleFormation(side)), '複製成功');
  }

  private pickPoint(side: number): void {
    openPopup(DebugFightPointViewMediator, DebugFightPointView, side);
  }

  /** To the point before or after that of the defender. */
  private step(by: 1 | -1): void {
    const { allPointList, attacker, defender } = this.data;
    const index = allPointList.findIndex(({ id }) => id === defender.playerId);
    const point = index < 0 && by < 0 ? allPointList.at(-1) : allPointList[index + by];
    if (point) this.magic.makeDebugFightTeam(attacker.playerId, point.id);
    else TipsView.showAlert(by < 0 ? '没有前置关卡了！' : '没有下一关了！');
  }

  private onFullHp(): void {
    for (const { warriorList } of [this.data.attacker, this.data.defender])
      for (const warrior of warriorList) warrior.extraAttr.hp = ENDLESS;
    TipsView.showAlert('无限血量');
  }

  private onRateChange(): void {
    const { defendRateInput, attackRateInput } = this.view.editView;
    const take = (field: TextInput, side: DebugFightFormation, refusal: string) => {
      const rate = Number(field.text);
      if (rate > 0) side.attrRate = rate;
      else TipsView.showAlert(refusal);
      return rate > 0;
    };
    if (take(defendRateInput, this.data.defender, '防守方数值异常！'))
      take(attackRateInput, this.data.attacker, '进攻方数值异常！');
  }

  private onClickPos(warrior: DebugFightWarrior): void {
    const { attacker } = this.data;
    if (attacker.warriorList.includes(warrior)) this.onRemovePos(warrior);
    else this.putOn(warrior);
    this.view.refresh();
  }

  /** The others stay. */
  private onRemovePos(warrior: DebugFightWarrior): void {
    const { attacker } = this.data;
    if (warrior.side !== SIDE_ATTACKER) return;
    if (!this.view.isOwn) TipsView.showAlert('非玩家自己阵型时，不能进行上下阵操作！');
    else if (warrior.isMajor()) TipsView.showAlert('主角不能下陣');
    else if (attacker.warriorList.length === 1) TipsView.showAlert('夥伴不能全部下陣');
    else this.takeOff(warrior);
    this.view.refresh();
  }

  private putOn(warrior: DebugFightWarrior): boolean {
    const { attacker } = this.data;
    const [pos] = this.view
      .getUsablePosList()
      .filter((cell) => !attacker.warriorList.some((one) => one.pos === cell))
      .sort((a, b) => a - b);
    if (!GameUtil.checkFormationPos(attacker.warriorList.length)) return false;
    if (pos === undefined) {
      TipsView.showAlert('上陣夥伴已滿');
      return false;
    }
    warrior.pos = pos;
    attacker.candidateList = attacker.candidateList.filter((one) => one !== warrior);
    attacker.warriorList.push(warrior);
    return true;
  }

  private takeOff(warrior: DebugFightWarrior): void {
    const { attacker } = this.data;
    attacker.warriorList = attacker.warriorList.filter((one) => one !== warrior);
    attacker.candidateList.push(warrior);
  }

  private onAutoFormation(): void {
    const free = this.view.isOwn
      ? this.data.attacker.candidateList.filter((one) => this.view.warriorList.includes(one))
      : [];
    if (!this.view.isOwn) TipsView.showAlert('非玩家自己阵型时，不能进行上下阵操作！');
    else if (!free.length) TipsView.showAlert('已無可上陣夥伴');
    const { attacker } = this.data;
    for (const warrior of free.sort((a, b) => b.getFc() - a.getFc())) {
      // Only the first one that finds no room is told so.
      if (!GameUtil.checkFormationPos(attacker.warriorList.length, 0, warrior === free[0])) break;
      if (!this.putOn(warrior)) break;
    }
    this.view.refresh();
  }

  /**
   * A figure was let go. Two change places; one of ours that was pulled off the field leaves it. Of an enemy's line-up the
   * last one stays: none of them could come back.
   */
  private onWarriorChange({ warrior, point }: DebugMove): void {
    const { view } = this;
    const isOurs = warrior.side === SIDE_ATTACKER;
    const { warriorList } = view.sideOf(warrior);
    const cell = (isOurs ? view.attGridList : view.defGridList).find((grid) => grid.inGrid(point))?.formationData;
    if (cell?.isPosOpen()) {
      const resident = warriorList.find(({ pos }) => pos === cell.pos);
      if (resident) resident.pos = warrior.pos;
      warrior.pos = cell.pos;
    } else if (!cell && isOurs && (view.isOwn || warriorList.length > 1)) this.takeOff(warrior);
    view.refresh();
  }

  override closeHandler(): void {
    for (const part of [DebugFightPointViewMediator, DebugFightBgViewMediator, DebugFightWarriorEditViewMediator])
      Facade.removeMediatorByType(part);
    super.closeHandler();
  }
}
