import { ResolveViewMediator } from '@/component';
import { AlertContext, AlertView, CommonRuleView } from '@/core/ui';
import type { Item } from '@/model/meta/item/Item';
import { ItemService } from '@/model/service/common/item/ItemService';
import type { ElfResolveView } from './ElfResolveView';

const RULE = 3805;

export class ElfResolveViewMediator extends ResolveViewMediator<ElfResolveView> {
  protected readonly done = 'ELF_SET_RESOLVE_SUCC';
  protected readonly nothing = '沒有可分解的禦靈';

  override onRegister(): void {
    super.onRegister();
    this.view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }

  protected resolve(elves: Item[], ids: number[]): void {
    const resolve = () => this.getService(ItemService).resolveElf(ids);
    if (elves.some((elf) => elf.getElfStar() > 1)) {
      const question = new AlertContext('存在已經升星的禦靈，是否確認繼續分解？', resolve, null, 'center');
      AlertView.confirm(Object.assign(question, { singleton: true }));
    } else resolve();
  }
}
