import type { NoticeOf } from '@/core/mvc';
import { AlertView } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { AbstractPopupMediator } from '@/view';
import { confirmBy } from '../control/confirmBy';
import type { Complaints, NamePopup } from './NamePopup';

/** Drives a `NamePopup`. The subclass sends the name. */
export abstract class NamePopupMediator<V extends NamePopup = NamePopup> extends AbstractPopupMediator<V> {
  protected abstract readonly complaints: Complaints;
  /** Raised once the server has taken the name. */
  protected abstract readonly renamed: NoticeOf;

  /** As it is now. */
  protected abstract getName(): string;
  protected abstract send(name: string): void;

  override onRegister(): void {
    super.onRegister();
    const { renameBtn, txtInput } = this.view;
    renameBtn.on('click', this, () => this.rename((name) => this.take(name)));
    // Many press 完成 to put the keyboard away.
    confirmBy(renameBtn, txtInput, () =>
      this.rename((name) => (this.view.isDear ? this.askFor(name) : this.take(name))),
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.renamed, () => this.onRenamed());
  }

  /** The name may have changed just before the line broke. */
  override onReconnected(): void {
    if (this.getName() !== this.view.oldName) this.closeHandler();
  }

  /** What he has written is taken, and waits for no other time. */
  protected onRenamed(): void {
    this.view.txtInput.text = '';
    this.closeHandler();
  }

  /** The name will do, and what it costs is there. */
  protected take(name: string): void {
    this.send(name);
  }

  protected askFor(name: string): void {
    const { price } = this.view;
    const pay = () => this.removed || this.send(name);
    AlertView.confirm(payQuestion({ price: () => price, text: () => this.view.questionFor(name), pay }));
  }

  private rename(take: (name: string) => void): void {
    const { price } = this.view;
    const name = this.view.readName(this.complaints);
    if (name && (!price || GameUtil.checkItemConsume(price, true, true))) take(name);
  }
}
