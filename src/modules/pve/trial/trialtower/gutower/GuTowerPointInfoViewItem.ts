import { TowerPointInfoViewItem } from '../TowerPointInfoViewItem';

/** Here the best is who had all stars first. */
export class GuTowerPointInfoViewItem extends TowerPointInfoViewItem {
  protected override readonly tags = { 1: '<#b>[最近通關]<#n>', 2: '<#g>[最早通關]<#n>', 3: '<#o>[最早滿星]<#n>' };
}
