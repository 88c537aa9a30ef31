import {
  AttrRows,
  AwakenSkillCell,
  CostCell,
  describeWarrior,
  EquipItemView,
  FormMarks,
  Showcase,
  SkillStrip,
  showRedDot,
  TalentSkillView,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Dispatcher, middleOf, View } from '@/engine';
import { ApexWarrior, EQUIP, type Growth, STAR, TALENT, WEAPON } from '@/model/meta/tournament/ApexWarrior';
import type { Activation } from '@/model/meta/tournament/PartnerData';
import { GameResource } from '@/utils/GameResource';
import { describePartnerWeapon, GROWTH_LOOKS, growthText, labelOf, writeNote } from './growths';
import { PartnerActivationView } from './PartnerActivationView';
import { PartnerChainTooltip } from './PartnerChainTooltip';
import { PartnerListItem } from './PartnerListItem';
import type layout from './PartnerPageView.layout';

const TALENTS = 4;
const TALENT_GAP = 8;
const COST_SIZE = 76;
/** The arrow keeps clear of the talents. */
const ARROW_INSET = 140;
/** Where the note stands: below the attributes, or in the middle of the paper, if there are none. */
const NOTE = { below: 270, alone: 150 };

export interface PartnerPageView extends Named<typeof layout> {}

/**
 * A tab on which a lent partner grows in one way: what he has now, what the next step brings and costs, or what bars it. The
 * strip below shows all partners; another choice raises "SWITCH_WARRIOR".
 */
export class PartnerPageView extends View {
  private readonly showcase: Showcase<ApexWarrior>;
  private readonly rows = new AttrRows({ width: 632, columns: 2, lineHeight: 40 });
  private readonly cost = new CostCell(COST_SIZE, COST_SIZE - 8);
  private readonly marks = new FormMarks();
  private readonly talents = Array.from({ length: TALENTS }, () => new TalentSkillView());
  private readonly pieces: EquipItemView[] = [];
  private skills: SkillStrip | null = null;
  private awakenSkills: SkillStrip | null = null;
  /** Those of his awakening show in place of those of his stars. */
  private showAwaken = true;
  /** The one that shows. */
  private price = 0;
  private readonly chainTip: TooltipProxy | null = null;

  constructor(
    public warrior: ApexWarrior,
    readonly kind: Growth,
  ) {
    super();
    const { data } = warrior;
    const { chain } = GROWTH_LOOKS[kind];
    data.showViewTip = ApexWarrior.FLAG_OF[kind];
    this.showcase = new Showcase({ describe: kind === WEAPON ? describePartnerWeapon : describeWarrior });
    this.createView('PartnerPageView');
    const { showBox, showcase, partnerList, chainBtn } = this;
    showBox.addChild(showcase);
    showcase.setData(data.recruitedList, warrior);
    showcase.on('E_SWITCH', this, this.selectWarriorUp);
    this.rowBox.addChild(this.rows);
    this.costBox.addChild(this.cost);
    this.markBox.addChild(this.marks);
    chainBtn.skin = `ui/dragon/chain_${chain}.png`;
    if (kind !== EQUIP && kind !== WEAPON) this.chainTip = new TooltipProxy(chainBtn, null, PartnerChainTooltip);
    this.switchBtn.on('click', this, this.onSwitch);
    this.createMore();
    partnerList.itemRender = PartnerListItem;
    partnerList.on('WARRIOR_SELECT', this, this.onListTap);
    data.onUpdate(this, this.drawList);
    this.drawList();
    this.setWarriorData(warrior);
    partnerList.scrollTo(data.recruitedList.indexOf(warrior));
  }

  /** The talents share the height of the picture. */
  layout(): void {
    const { talents, skillBox } = this;
    const room = skillBox.height / talents.length;
    const scale = Math.min(1, (room - TALENT_GAP) / talents[0].height);
    talents.forEach((cell, i) => {
      const { width, height } = cell;
      cell.scale(scale).pos(((1 - scale) * width) / 2, room * (i + 0.5) - (height * scale) / 2);
    });
  }

  setWarriorData(warrior: ApexWarrior): void {
    const old = this.warrior;
    old.offUpdate(this, this.onUpdate);
    old.offFlagChange(this, this.onUpdate);
    old.removeFlag(ApexWarrior.FLAG_CHOSEN);
    this.warrior = warrior;
    this.showAwaken = true;
    this.marks.setData(warrior.getFormTemplate());
    warrior.addFlag(ApexWarrior.FLAG_CHOSEN);
    warrior.onUpdate(this, this.onUpdate);
    warrior.onFlagChange(this, this.onUpdate);
    this.draw();
    // The figure slides in meanwhile, and no frame has to do it all.
    this.timerOnce(1, this, this.drawGains);
  }

  /** Shows what was just activated. It flies into the button that sums it up. */
  showActivation(activation: Activation): void {
    const { chainBtn, kind } = this;
    const end = middleOf(chainBtn);
    this.addChild(new PartnerActivationView(activation, GROWTH_LOOKS[kind].name, this.globalToLocal(end))).show();
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    this.warrior.removeFlag(ApexWarrior.FLAG_CHOSEN);
    super.destroy(destroyChildren);
  }

  /** The talents stand beside the partner, his equipment and his skills on the paper. */
  private createMore(): void {
    const { kind, moreBox, skillBox, talents, pieces } = this;
    if (kind === TALENT) {
      skillBox.addChildren(...talents);
      this.showcase.rightBtn.right = ARROW_INSET;
    } else if (kind === EQUIP) {
      for (const i of this.warrior.gear.equipList.keys()) {
        pieces.push(moreBox.addChild(new EquipItemView(88, 80)).pos(14 + i * 103, 2));
      }
    } else this.skills = moreBox.addChild(new SkillStrip(moreBox.width));
    if (kind === STAR) this.awakenSkills = moreBox.addChild(new SkillStrip(moreBox.width, AwakenSkillCell));
  }

  /** One answer changes him many times: he is drawn once, before the next picture. */
  private onUpdate(): void {
    this.callLater(this, this.redraw);
  }

  private redraw(): void {
    this.showcase.redraw();
    this.draw();
    this.drawGains();
  }

  private drawList(): void {
    this.partnerList.array = this.warrior.data.recruitedList;
  }

  /** Button, price and marks. */
  private draw(): void {
    const { warrior, kind, upBtn, noteLabel, chainBtn } = this;
    const step = warrior.getNextStep(kind);
    const missing = warrior.getMissingStar(kind);
    const note = missing ? GameResource.fill('需夥伴達到{0}星', missing) : writeNote(warrior, kind);
    upBtn.visible = this.costBox.visible = !note;
    upBtn.label = labelOf(warrior, kind);
    noteLabel.text = note;
    noteLabel.y = kind === WEAPON && !warrior.weaponTemplate ? NOTE.alone : NOTE.below;
    if (step && step.consume !== this.price) {
      this.price = step.consume;
      this.cost.dataSource = ConsumeItem.createBy(warrior.data.terms.upgradeItem, step.consume);
    }
    showRedDot(upBtn, warrior.hasFlag(ApexWarrior.FLAG_OF[kind]));
    const { reached } = warrior.data.getActivations(kind, warrior);
    const resonance = kind === WEAPON ? '詳情' : kind === EQUIP ? '連鎖' : `共鳴+${reached?.level ?? 0}`;
    if (resonance !== chainBtn.label) chainBtn.label = resonance;
    chainBtn.visible = kind !== WEAPON || !!warrior.weaponTemplate;
    showRedDot(chainBtn, kind === EQUIP && warrior.hasFlag(ApexWarrior.FLAG_CHAIN), 70, 8);
    if (this.chainTip) this.chainTip.toolTipData = { partner: warrior, kind };
  }

  /** What the step changes, and what else he has. */
  private drawGains(): void {
    const { warrior, kind } = this;
    const { name, lines } = GROWTH_LOOKS[kind];
    const value = warrior.getGrowth(kind);
    const hasNext = !!warrior.getNextStep(kind);
    const next = hasNext ? growthText(kind, warrior.getNextGrowth(kind)) : undefined;
    const isBare = kind === WEAPON && !warrior.weaponTemplate;
    this.rows.setData(isBare ? [] : [{ name, value: growthText(kind, value), next }, ...lines(warrior, hasNext)]);
    this.drawMore();
  }

  private drawMore(): void {
    const { warrior, kind, talents, pieces } = this;
    const form = warrior.getForm();
    const awakenSkills = kind === STAR && warrior.canAwaken ? form.awakenSkillList : [];
    const isAwaken = this.showAwaken && awakenSkills.length > 0;
    this.switchBtn.visible = awakenSkills.length > 0;
    this.switchBtn.label = isAwaken ? '星級技能' : '覺醒技能';
    this.awakenSkills?.setData(isAwaken ? awakenSkills : []);
    const own = kind === WEAPON ? (warrior.weaponTemplate?.getSkillTemplateList() ?? []) : form.getAllSkillList();
    this.skills?.setData(isAwaken ? [] : own);
    pieces.forEach((cell, i) => {
      cell.dataSource = warrior.gear.equipList[i];
    });
    if (kind !== TALENT) return;
    const list = form.getTalentList();
    talents.forEach((cell, i) => {
      cell.setSkill(list[i] ?? null);
    });
    const next = form.getCurrentTalent();
    // At the top he reads what he has.
    const level = next ? next.getLevel() + Number(!!warrior.getNextStep(TALENT)) : 0;
    const text = next ? `<#o>${next.getTemplate().name} ${level}級<#n>　${next.getTemplate().getDesc(level)}` : '';
    writeIn(this.moreBox, text, { size: 24, align: 'center', color: onPaper.text });
  }

  private onSwitch(): void {
    this.showAwaken = !this.showAwaken;
    this.drawMore();
  }

  private onListTap(warrior: ApexWarrior): void {
    if (warrior === this.warrior) return;
    this.showcase.slideTo(warrior);
    this.selectWarriorUp(warrior);
  }

  private selectWarriorUp(warrior: ApexWarrior): void {
    this.setWarriorData(warrior);
    this.partnerList.scrollTo(warrior.data.recruitedList.indexOf(warrior));
    Dispatcher.dispatch(this, 'SWITCH_WARRIOR', warrior);
  }
}
