import type { RacePetTemplate } from '@/conf/festival/RacePetTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { Goods } from '@/core/ui';
import { numbered } from '@/model/meta/numbered';
import { refill } from '@/model/meta/refill';
import { type Fields, Updater } from '@/model/meta/Updater';
import { PetRaceShopItem } from './PetRaceShopItem';
import type { RaceGuessLog } from './RaceGuessLog';
import { RacePet, type RacePetRecord } from './RacePet';

/** A skill that can be cast on the pets. */
export class RaceBuff extends Updater {
  id = 0;
  name = '';
  icon = '';
  /** What it is cast on, in words. */
  buffType = '';
  desc = '';
  /** The effect that plays on the pet; may be blank. */
  actionEffect = '';
  /** Whether the track's strip has it. */
  isShown = true;
}

export interface SpeedStage {
  floorCeil: { floor: number; ceil: number };
}

/** What all races have in common. */
export interface RaceEntries {
  bets: { type: number; item: Goods }[];
  buffs: (Fields<RaceBuff> & { id: number })[];
  speedStages: SpeedStage[];
  maps: string[];
  shop: (Fields<PetRaceShopItem> & { templateId: number })[];
}

/** The pet race and the player's bet. */
export class PetRaceData extends Updater {
  betTemplateMap: Record<number, { type: number; item: Goods }> = {};
  buffTemplateMap: Record<number, RaceBuff> = {};
  /** By speed, from the slowest up. */
  speedStageTemplateList: SpeedStage[] = [];
  /** The pieces of the track, from the start up. */
  mapList: string[] = [];
  shopTemplateList: PetRaceShopItem[] = [];

  /** The order of the list is that of the race. */
  racePetList: RacePet[] = [];
  racePetMap: Record<number, RacePet> = {};

  /** What the player has bet on in this race, and how; 0: nothing. */
  betPetRaceId = 0;
  raceBetType = 0;
  /** His skills in hand, by id. */
  raceBuffMap: Record<number, number> = {};
  myGuessList: RaceGuessLog[] = [];
  /** Of those who bet, as the server numbers its ranks; 0 until they were asked for. */
  rankType = 0;
  openPetRaceScene = false;

  private shopItems: Record<number, PetRaceShopItem> = {};

  get racePetTemplateMap(): Record<number, RacePetTemplate> {
    return Object.fromEntries(this.getRacePetTemplateList().map((pet) => [pet.id, pet]));
  }

  getRacePetTemplateList(): readonly RacePetTemplate[] {
    return GameConfig.getSheetList('racePet', 'id');
  }

  getShowBuffTemplateList(): RaceBuff[] {
    return Object.values(this.buffTemplateMap).filter(({ isShown }) => isShown);
  }

  setEntries({ bets = [], buffs, speedStages = [], maps = [], shop }: RaceEntries): void {
    this.betTemplateMap = Object.fromEntries(bets.map((bet) => [bet.type, bet]));
    refill(this.buffTemplateMap, buffs, 'id', () => new RaceBuff());
    const gaps = numbered(
      speedStages.map(({ floorCeil }) => floorCeil),
      'floor',
      'ceil',
    );
    this.speedStageTemplateList = gaps.map((floorCeil) => ({ floorCeil }));
    this.mapList = maps;
    this.shopTemplateList = refill(this.shopItems, shop, 'templateId', () => new PetRaceShopItem(), { bought: 0 });
  }

  setPets(records: readonly RacePetRecord[] | null): void {
    this.racePetList = refill(this.racePetMap, records, 'templateId', () => new RacePet());
    for (const pet of this.racePetList) {
      pet.oldMoveY = -1;
      pet.update();
    }
  }
}
