import { RoleView } from './RoleView';

/** A figure that shows off what one could wear. It takes no taps. */
export class RoleViewForAdv extends RoleView {
  constructor() {
    super();
    this.mouseEnabled = false;
  }
}
