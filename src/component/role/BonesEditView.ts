import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type layout from './BonesEditView.layout';

export interface BonesEditView extends Named<typeof layout> {}

/** Sets the place and size of a large figure by hand. A `RoleBonesView` shows it where figures are worked on. */
export class BonesEditView extends View {
  constructor() {
    super();
    this.createView('BonesEditView');
    this.visible = false;
  }
}
