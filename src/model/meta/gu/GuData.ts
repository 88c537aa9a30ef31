import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { Gu, type GuNews } from './Gu';
import { GuMu, type GuMuNews } from './GuMu';
import type { GuMuInfo } from './GuMuInfo';
import { GuRumor, type GuRumorRecord } from './GuRumor';

/** What the profile carries of all this. */
interface GuDataRecord
  extends Partial<Pick<GuData, 'guRumorFinisheds' | 'guRumorUnlockMap' | 'guRumorLastSeekHelpTime'>> {
  gus?: readonly GuNews[];
  guMu?: GuMuNews & { inviteNum?: number };
  rumors?: readonly GuRumorRecord[];
}

/** Spirit gu, the gu mother and the rumours. */
export class GuData extends Updater {
  /** Between two calls for help. */
  static readonly HELP_PAUSE = 600_000;

  readonly guMu = new GuMu();
  /** Those who are out for a partner. */
  guMuInfos: GuMuInfo[] = [];
  friendGuList: GuMuInfo[] = [];
  /** The furnace is on show, and presents what it has made by itself. */
  furnaceShown = false;
  guRumorMap: Record<number, GuRumor> = {};
  /** Those whose award was taken today. */
  guRumorFinisheds: number[] = [];
  /** Hidden rumours that others have told the player of, with their names. */
  guRumorUnlockMap: Record<number, string> = {};
  /** Those of them whose prompt still stands. */
  guRumorPrompts: number[] = [];
  guRumorLastSeekHelpTime = 0;

  // Screens listen to these objects, so they stay when the player's data is read anew.
  readonly #gus: Record<number, Gu> = {};
  #records: readonly GuNews[] = [];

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

  /** The stars of all that the player has. */
  getTotalStar(): number {
    return this.recruitedList.reduce((sum, { star }) => sum + star, 0);
  }

  get hasCanWash(): boolean {
    return this.recruitedList.some(({ canWash }) => canWash);
  }

  get hasCanStar(): boolean {
    return this.recruitedList.some((gu) => gu.hasFlag(Gu.FLAG_STAR));
  }

  /** Only keeps the profile's records: the start reads no sheet of the gu. */
  override setData({ gus = [], guMu, rumors = [], ...rest }: GuDataRecord): void {
    this.#records = gus;
    const untrained = {
      guMuSoulLevel: 0,
      guMuSoulExp: 0,
      guMuSoulTrainConsumes: 0,
      guMuBallExp: [],
      guMuSoulCurrEvent: 0,
      levelAwardReceiveds: [],
    };
    this.guMu.setData(guMu && { inviteNum: 0, ...untrained, ...guMu });
    this.copyFields({ guRumorFinisheds: [], guRumorUnlockMap: {}, ...rest });
    this.setGuRumorList(rumors, true);
  }

  /** `replace`: the others are gone. */
  setGuRumorList(records: readonly GuRumorRecord[], replace = false): void {
    const known = this.guRumorMap;
    if (replace) this.guRumorMap = {};
    for (const record of records) {
      const rumor = known[record.id] ?? new GuRumor(record.id);
      rumor.setData({ found: false, ...record, finish: this.guRumorFinisheds.includes(record.id) });
      this.guRumorMap[record.id] = rumor;
    }
  }

  getGuRumorListByScene(scene: number): GuRumor[] {
    return Object.values(this.guRumorMap).filter((rumor) => rumor.scene === scene);
  }

  /** What can be done comes first; hidden ones stand below the others. */
  getGuRumorShowList(): GuRumor[] {
    const rankOf = (rumor: GuRumor) => Number(rumor.finish) * 2 + Number(rumor.getTemplate().hide);
    return Object.values(this.guRumorMap).sort((a, b) => rankOf(a) - rankOf(b) || a.id - b.id);
  }

  canSeekHelp(): boolean {
    return DateUtil.now() >= this.guRumorLastSeekHelpTime + GuData.HELP_PAUSE;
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
