import { Updater } from '@/model/meta/Updater';

/** Clothes and weapon skins of the protagonist. */
export class ApparelData extends Updater {
  apparelMap: Record<number, any> = {};
  weaponList: any[] = [];
  bodyList: any[] = [];
}
