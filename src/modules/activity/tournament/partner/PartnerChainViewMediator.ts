import { EquipChainSkillSelectView } from '@/component';
import { isSettled } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import type { EquipChainSkill } from '@/model/meta/gear/EquipChainSkill';
import type { PartnerService } from '@/model/service/activity/tournament/PartnerService';
import { AbstractPopupMediator, GameApp } from '@/view';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { PartnerChainView } from './PartnerChainView';

/** The question before a skill is taken. */
class PartnerChainSkillSelectViewMediator extends AbstractPopupMediator<EquipChainSkillSelectView<EquipChainSkill>> {
  override closeOtherPopup = false;

  constructor(
    view: EquipChainSkillSelectView<EquipChainSkill>,
    private readonly service: PartnerService,
  ) {
    super(view);
  }

  override onRegister(): void {
    super.onRegister();
    const { chainSkill, selectBtn } = this.view;
    selectBtn.visible = !isSettled(chainSkill.selected);
    selectBtn.label = chainSkill.getChain().selectSkillId ? '替換技能' : '選擇技能';
    selectBtn.on('click', this, this.select);
  }

  private select(): void {
    const { warrior, chainId, pos } = this.view.chainSkill;
    this.service.selectEquipChainSkill(warrior.templateId, chainId, pos);
    this.closeHandler();
  }
}

export abstract class PartnerChainViewMediator extends TournamentPopupMediator<PartnerChainView> {
  protected abstract override readonly service: PartnerService;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { featureSliderView, partner } = view;
    const { chainInfo, chainSkills } = partner.data.terms.features;
    view.on('REFRESH_SELECTED', this, ({ id }: Feature) => view.showPage(id));
    view.on('E_SELECT', this, this.ask);
    view.on('E_CLICK_CHAIN', this, () => featureSliderView.onGroupSelected(chainSkills));
    featureSliderView.onGroupSelected(chainInfo);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.service.notices.chainChosen, () => TipsView.showTextTweenEffect('chain_skill_succ'));
  }

  private ask(skill: EquipChainSkill): void {
    if (!this.view.partner.isOwn || this.hasMediator(PartnerChainSkillSelectViewMediator)) return;
    const question = GameApp.getInstance().popupLayer.addChild(new EquipChainSkillSelectView(skill));
    this.registerMediator(new PartnerChainSkillSelectViewMediator(question, this.service));
  }
}
