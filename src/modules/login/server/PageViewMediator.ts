import { ConsentViewMediator } from './ConsentViewMediator';
import type { PageView } from './PageView';

export class PageViewMediator extends ConsentViewMediator<PageView> {
  override onRegister(): void {
    super.onRegister();
    this.view.draw();
  }
}
