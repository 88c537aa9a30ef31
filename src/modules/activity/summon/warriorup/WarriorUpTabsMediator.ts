import type { ButtonTabData } from '@/component';
import type { Mediator } from '@/core/mvc';
import { WarriorUpScreenMediator } from './WarriorUpScreenMediator';
import type { WarriorUpTabsView } from './WarriorUpTabsView';

/** Drives a screen of the event with tabs. The page of the open one is a mediator of its own. */
export abstract class WarriorUpTabsMediator<V extends WarriorUpTabsView> extends WarriorUpScreenMediator<V> {
  private current: Mediator | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<number>) => data !== view.tab && this.select(data));
    this.select(view.firstTab);
  }

  protected select(tab: number): void {
    if (this.current) this.removeMediator(this.current);
    this.view.select(tab);
    this.current = this.createPage(tab);
    this.view.infoView.addChild(this.current.viewComponent);
    this.registerMediator(this.current);
  }

  protected abstract createPage(tab: number): Mediator;
}
