import { fill } from '@/model/meta/fill';
import { type Fields, Updater } from '@/model/meta/Updater';
import { FestivalBeast } from './FestivalBeast';
import { FestivalCollections } from './FestivalCollections';
import { contestRules, FestivalContest } from './FestivalContest';
import { FestivalDumplings } from './FestivalDumplings';
import { FestivalExchanges } from './FestivalExchanges';
import { FestivalGames } from './FestivalGames';
import { FestivalGift } from './FestivalGift';
import { FestivalHoliday } from './FestivalHoliday';
import { FestivalKitchen } from './FestivalKitchen';
import { FestivalLogin, loginRules } from './FestivalLogin';
import { FestivalPacks, packRules } from './FestivalPacks';
import { FestivalPurse } from './FestivalPurse';
import { FestivalSpecialGift } from './FestivalSpecialGift';
import { FestivalWalks } from './FestivalWalks';
import { FortuneDraw } from './FortuneDraw';
import { GoldenEggs } from './GoldenEggs';
import { LuckyNumber } from './LuckyNumber';
import { MerchantData } from './MerchantData';

/** How high the player's server has grown the snowman and the tree, as its own info has it. */
export interface GrowthRecord {
  snowManTotalHight?: number;
  snowManStage?: number;
  festivalTreeTotalHeight?: number;
  festivalTreeStage?: number;
}

type Events = FestivalHoliday &
  FestivalPurse &
  FestivalKitchen &
  FestivalDumplings &
  GoldenEggs &
  MerchantData &
  FestivalBeast &
  FestivalWalks;

/** What comes with the player: the fields of all events in one. */
export interface FestivalRecord extends Omit<Fields<Events>, 'flags'> {
  sevenLoginDay?: number;
  sevenDayLoginLastTime?: number;
  sevenLoginReceiveList?: number[];
  threeLoginDay?: number;
  threeDayLoginLastTime?: number;
  threeLoginReceiveList?: number[];
  festivalSnowManScore?: number;
  snowManSingleReceiveds?: number[];
  snowManTotalReceiveds?: number[];
  treeScore?: number;
  treeSingleReceiveds?: number[];
  treeTotalReceiveds?: number[];
  festivalFortuneQuestsReceived?: Record<number, number>;
  festivalGameTime?: number;
  festivalGameAwardTime?: number;
  airWarAwardTime?: number;
}

/** The festival that is on: an object for each of its events, with their lists and what the player has done there. */
export class FestivalData extends Updater {
  readonly sevenLogin = new FestivalLogin(loginRules.seven);
  readonly threeLogin = new FestivalLogin(loginRules.three);
  readonly holiday = new FestivalHoliday();
  readonly purse = new FestivalPurse();

  readonly gifts = new FestivalPacks(packRules.gifts, FestivalGift);
  readonly weapons = new FestivalPacks(packRules.weapons, FestivalSpecialGift);
  readonly eggGifts = new FestivalPacks(packRules.eggs, FestivalGift);
  readonly beastGifts = new FestivalPacks(packRules.beast, FestivalGift);
  readonly collections = new FestivalCollections();
  readonly exchanges = new FestivalExchanges();
  readonly merchant = new MerchantData();

  readonly snowMan = new FestivalContest(contestRules.snowMan);
  readonly tree = new FestivalContest(contestRules.tree);
  readonly kitchen = new FestivalKitchen();
  readonly dumplings = new FestivalDumplings();
  readonly eggs = new GoldenEggs();
  readonly beast = new FestivalBeast();
  /** What the beast's trophies are exchanged for. */
  readonly trophies = new FestivalCollections();

  readonly luckyNumber = new LuckyNumber();
  readonly fortune = new FortuneDraw();
  readonly games = new FestivalGames();
  readonly walks = new FestivalWalks();

  override setData(record: FestivalRecord): void {
    for (const event of this.withPlayer) event.setData(record);
    const { festivalFortuneQuestsReceived: handedIn } = record;
    if (handedIn) this.fortune.festivalFortuneQuestsReceived = handedIn;
    fill(this.sevenLogin, record, {
      day: 'sevenLoginDay',
      lastTime: 'sevenDayLoginLastTime',
      received: 'sevenLoginReceiveList',
    });
    fill(this.threeLogin, record, {
      day: 'threeLoginDay',
      lastTime: 'threeDayLoginLastTime',
      received: 'threeLoginReceiveList',
    });
    fill(this.snowMan, record, {
      score: 'festivalSnowManScore',
      singleReceiveds: 'snowManSingleReceiveds',
      totalReceiveds: 'snowManTotalReceiveds',
    });
    fill(this.tree, record, {
      score: 'treeScore',
      singleReceiveds: 'treeSingleReceiveds',
      totalReceiveds: 'treeTotalReceiveds',
    });
  }

  setGrowth(record: GrowthRecord): void {
    fill(this.snowMan, record, { height: 'snowManTotalHight', stage: 'snowManStage' });
    fill(this.tree, record, { height: 'festivalTreeTotalHeight', stage: 'festivalTreeStage' });
    for (const contest of [this.snowMan, this.tree]) contest.update();
  }

  /** Only what comes with the player: the rest is asked for again. */
  override dropValues(): void {
    const { sevenLogin, threeLogin, snowMan, tree, fortune } = this;
    for (const event of [...this.withPlayer, sevenLogin, threeLogin, snowMan, tree]) event.dropValues();
    fortune.festivalFortuneQuestsReceived = {};
  }

  /** Those whose fields have the same names in his record. */
  private get withPlayer(): Updater[] {
    const { holiday, purse, merchant, kitchen, dumplings, eggs, beast, games, walks } = this;
    return [holiday, purse, merchant, kitchen, dumplings, eggs, beast, games, walks];
  }
}
