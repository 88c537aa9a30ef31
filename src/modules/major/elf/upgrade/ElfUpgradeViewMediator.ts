import { RuleId } from '@/conf/feature/RuleId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Notice } from '@/core/mvc';
import { AwardResultView, CommonRuleView, TipsView } from '@/core/ui';
import type { Button } from '@/engine';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Item } from '@/model/meta/item/Item';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { ElfFormationPopupCmd, ElfResetCmd } from '@/modules/major/commands';
import { AbstractPopupMediator } from '@/view';
import type { ElfUpgradeView } from './ElfUpgradeView';

export class ElfUpgradeViewMediator extends AbstractPopupMediator<ElfUpgradeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const withElf = (button: Button, act: (elf: Item) => void) =>
      button.on('click', this, () => view.selectElf && act.call(this, view.selectElf));
    view.start();
    withElf(view.upgradeBtn, this.upgrade);
    withElf(view.resetBtn, this.reset);
    withElf(view.showElfBtn, (elf) => this.getService(ShowcaseService).showItem(elf));
    view.replaceBtn.on('click', this, () => ElfFormationPopupCmd.start(true));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RuleId.ELF_FORMATION));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ELF_UPGRADE_LEVEL_SUCCESS', this.onUpgraded);
  }

  private upgrade(elf: Item): void {
    const costs = elf.getElfLevelTemplate()?.getConsumeList() ?? [];
    if (GameUtil.checkItemConsumeList(costs, true, true)) this.getService(ElfService).upgradeElfLevel(elf.id);
  }

  private reset(elf: Item): void {
    if (elf.getElf().level > 1) ElfResetCmd.start(elf);
    else TipsView.showAlert('該禦靈無需重生');
  }

  private onUpgraded({ data: awards }: Notice<'ELF_UPGRADE_LEVEL_SUCCESS'>): void {
    this.view.playLevelUp();
    if (awards?.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }
}
