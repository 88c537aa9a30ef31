import { GameConfig } from '@/conf/GameConfig';
import type { RoleData } from '@/model/meta/look/RoleData';
import { Updater } from '@/model/meta/Updater';
import { Gu, type GuRecord } from './Gu';
import { GuMu, type GuMuRecord } from './GuMu';
import type { GuMuInfo } from './GuMuInfo';

/** Somebody in a scene who knows of a gu. */
export interface GuRumor {
  id: number;
  /** His figure, always the same object. */
  getRoleData(): RoleData;
  /** `hide`: the server is told when he has been found. */
  getTemplate(): { hide: boolean; randomDialogue(): number };
}

/** Spirit gu, the gu mother and the rumours. */
export class GuData extends Updater {
  readonly guMu = new GuMu();
  /** Those who are out for a partner. */
  guMuInfos: GuMuInfo[] = [];
  friendGuList: GuMuInfo[] = [];
  /** The furnace is on show, and presents what it has made by itself. */
  furnaceShown = false;
  guRumorMap: Record<number, GuRumor> = {};

  // Screens listen to these objects, so they stay when the player's data is read anew.
  readonly #gus: Record<number, Gu> = {};
  #records: readonly GuRecord[] = [];

  /** By their own ids. Empty until the sheets of the gu are here. */
  get guMap(): Readonly<Record<number, Gu>> {
    return this.#gus;
  }

  /** Every gu that there is. */
  get guList(): Gu[] {
    return Object.values(this.#gus);
  }

  /** Those that the player has. */
  get recruitedList(): Gu[] {
    return this.guList.filter(({ activated }) => activated);
  }

  getRecruitedList(): Gu[] {
    return this.recruitedList;
  }

  /** The stars of all that the player has. */
  getTotalStar(): number {
    return this.recruitedList.reduce((sum, { star }) => sum + star, 0);
  }

  get hasFirstCanActive(): boolean {
    return this.guList.some((gu) => gu.hasFlag(Gu.FLAG_ACTIVE));
  }

  get hasCanWash(): boolean {
    return this.recruitedList.some(({ canWash }) => canWash);
  }

  get hasCanStar(): boolean {
    return this.recruitedList.some((gu) => gu.hasFlag(Gu.FLAG_STAR));
  }

  /** Only keeps the profile's records: the start reads no sheet of the gu. */
  override setData(record: { gus?: readonly GuRecord[]; guMu?: GuMuRecord & { inviteNum: number } }): void {
    this.#records = record.gus ?? [];
    this.guMu.setData(record.guMu);
  }

  removeGuMuInfo(id: number): void {
    this.guMuInfos = this.guMuInfos.filter((info) => info.id !== id);
    this.update();
  }

  init(): void {
    for (const { id } of GameConfig.getSheetList('gu', 'id')) {
      const gu = (this.#gus[id] ??= new Gu(id));
      const record = this.#records.find(({ templateId }) => templateId === id);
      if (record) gu.setData(record);
      else gu.dropData();
    }
  }

  override dropData(): void {
    super.dropData();
    this.#records = [];
    for (const gu of this.guList) gu.dropData();
  }
}
