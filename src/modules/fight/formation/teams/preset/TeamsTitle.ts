/*
 * Shows the given title in the bar of its layout.
 */
import type { Named } from '@/component/layout';
import { View } from '@/engine';
import type layout from './TeamsTitle.layout';

export interface TeamsTitle extends Named<typeof layout> {}

export class TeamsTitle extends View {
  constructor(title: string) {
    super();
    this.createView('TeamsTitle');
    // titleLabel exists once createView has built the layout.
    this.titleLabel.text = title;
  }
}
