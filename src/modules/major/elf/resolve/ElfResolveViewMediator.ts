import { AlertContext, AlertView, CommonRuleView, TipsView } from '@/core/ui';
import { ItemService } from '@/model/service/common/item/ItemService';
import { AbstractPopupMediator } from '@/view';
import type { ElfResolveView } from './ElfResolveView';

const RULE = 3805;

export class ElfResolveViewMediator extends AbstractPopupMediator<ElfResolveView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.resolveBtn.on('click', this, this.onResolve);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ELF_SET_RESOLVE_SUCC', () => this.view.setResolve());
  }

  private onResolve(): void {
    const elves = this.view.resolveItemList;
    const resolve = () => this.getService(ItemService).resolveElf(elves.map(({ id }) => id));
    if (!elves.length) TipsView.showAlert('沒有可分解的禦靈');
    else if (elves.some((elf) => elf.getElfStar() > 1)) {
      const question = new AlertContext('存在已經升星的禦靈，是否確認繼續分解？', resolve, null, 'center');
      AlertView.confirm(Object.assign(question, { singleton: true }));
    } else resolve();
  }
}
