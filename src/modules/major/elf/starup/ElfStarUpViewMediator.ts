import { AwardItem } from '@/conf/item/AwardItem';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView, type Goods, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Item } from '@/model/meta/item/Item';
import { ElfService } from '@/model/service/common/elf/ElfService';
import { ItemPathCmd } from '@/modules/common/commands';
import { ElfAwakenResultCmd, ElfStarUpAlertCmd } from '@/modules/major/commands';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { ElfStarUpView } from './ElfStarUpView';

export class ElfStarUpViewMediator extends AbstractPopupMediator<ElfStarUpView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.start();
    view.upgradeBtn.on('click', this, this.upgradeStar);
    view.openAwakenBtn.on('click', this, this.openAwaken);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ELF_STAR_UP_SUCCESS', () => this.view.playStarUp());
    this.onNotify('ELF_AWAKEN_UP_SUCCESS', this.onAwakenSuccess);
  }

  private upgradeStar(): void {
    const elf = this.view.selectElf;
    if (!elf) return;
    if (GameData.elfData.hasMoreStarElf(elf)) {
      tellOfHigherStar(elf);
      return;
    }
    const step = elf.getElfStarStep();
    if (step) this.checkConsume(elf, step, this.requestOf(elf));
    else TipsView.showAlert('已達最高星級');
  }

  private requestOf(elf: Item): (spareIds: number[]) => void {
    const service = this.getService(ElfService);
    if (elf.getNextElfAwakenTemplate()) return (spareIds) => service.activateAwakenStage(elf.id, spareIds);
    if (elf.getNextElfStarTemplate()?.awaken) return (spareIds) => service.breakThroughAwaken(elf.id, spareIds);
    return (spareIds) => service.upgradeElfStar(elf.id, spareIds);
  }

  /** Sends the request when all is there; where a raised spirit would go into the step, only after a question. */
  private checkConsume(elf: Item, cost: { needNum: number; consume: Goods[] }, send: (spareIds: number[]) => void) {
    const spares = GameData.elfData.getBagElfListByRace(elf).slice(0, cost.needNum);
    if (spares.length < cost.needNum) {
      ItemPathCmd.start(elf.templateId);
      return;
    }
    if (!GameUtil.checkItemConsumeList(cost.consume, true, true)) return;
    const yesHandle = () => send(spares.map(({ id }) => id));
    const itemArray = AwardItem.mergeAwardItemList(spares.flatMap((spare) => spare.getRebornElfExp()));
    if (itemArray.length) ElfStarUpAlertCmd.start({ itemArray, yesHandle });
    else yesHandle();
  }

  private openAwaken(): void {
    const elf = this.view.selectElf;
    if (elf) this.getService(ElfService).openElfAwaken(elf.id);
  }

  private onAwakenSuccess({ data: { id, stage } }: Notice<'ELF_AWAKEN_UP_SUCCESS'>): void {
    const { view } = this;
    const elf = view.selectElf;
    if (elf?.id !== id) return;
    if (stage) view.ring.light(elf.getElf().awakenStage);
    else view.playBreakThrough(() => ElfAwakenResultCmd.start(elf));
  }
}

function tellOfHigherStar({ template }: Item): void {
  const pattern = '已存在更高星級的<{0}>[{1}]<#n><br>(同種類的禦靈僅能上陣1隻)';
  const text = GameResource.fill(pattern, template.getHexColorInBright(), template.name);
  AlertView.alert(Object.assign(new AlertContext(text, null, false, 'center'), { leading: 10, singleton: true }));
}
