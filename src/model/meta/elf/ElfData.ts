import { ElfTreasureLevelTemplate } from '@/conf/elf/ElfTreasureLevelTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { Updater } from '@/model/meta/Updater';
import { ElfPosition } from './ElfPosition';

/** A side has so many places for spirits. */
const POSITIONS = 5;

const newPositions = () => Array.from({ length: POSITIONS }, (_, i) => new ElfPosition(i + 1));

/** The player's spirits, where they stand, and the album of all kinds that he has met. */
export class ElfData extends Updater {
  /** The packs of the spirits that wait, and of those on positions. */
  static readonly FREE_PACK = 4;
  static readonly PLACED_PACK = 5;

  /** States of an entry of the album. */
  static readonly PHOTO_READY = 1;
  static readonly PHOTO_ACTIVATED = 2;

  /** By template: the entry's state, "#", and the highest star that was seen. */
  elfMapPhoto: Record<number, string> | null = null;
  /** The order popup was opened from a fight's formation, and offers the way to the spirit screen. */
  formationOpen = false;
  /** Figures on positions show where a drop hits them. */
  showResponse = false;

  // Screens listen to these objects, so they stay when the player's data is read anew.
  readonly #positions = newPositions();
  #selectedId = 0;

  get positionList(): ElfPosition[] {
    return [...this.#positions];
  }

  get positionMap(): Record<number, ElfPosition> {
    return Object.fromEntries(this.#positions.map((position) => [position.pos, position]));
  }

  /** The spirit that the tabs share. It is kept by its number, since an item that changes its pack becomes a new object. */
  get selectElfItem(): Item | null {
    return GameData.itemData.getItemById(this.#selectedId);
  }

  set selectElfItem(elf: Item | null) {
    this.#selectedId = elf?.id ?? 0;
  }

  /** Reads the positions from the profile and the bag. */
  init(): void {
    for (const position of this.#positions) {
      position.activate = position.showElf = GameData.profile.commonData.elfPos[position.pos - 1] > 0;
      position.elfItem = this.findPlaced(position.pos);
      position.update();
    }
    this.update();
  }

  /** Puts the spirits where their items say. Each position that changes tells so. */
  placeElves(): void {
    const changed = this.#positions.filter(({ pos, elfItem }) => this.findPlaced(pos) !== elfItem);
    for (const position of changed) position.elfItem = this.findPlaced(position.pos);
    for (const position of changed) position.update();
  }

  /** All places of a side with the spirits on them. Unless `shown`, they lie face down. */
  createElfPositionList(elfList: readonly { pos: number; templateId: number }[], shown = true): ElfPosition[] {
    return newPositions().map((position) => {
      const templateId = elfList.find(({ pos }) => pos === position.pos)?.templateId ?? 0;
      const elfItem = templateId > 0 ? Item.createBy(templateId, 1) : null;
      return Object.assign(position, { elfItem, activate: !!elfItem, showElf: shown });
    });
  }

  hasElf(): boolean {
    return this.getBagElfList().length > 0;
  }

  /** All spirits, the placed ones too, in no order. */
  getBagElfList(): Item[] {
    const packs = GameData.itemData.getItemPacks([ElfData.FREE_PACK, ElfData.PLACED_PACK]);
    return packs.flatMap((pack) => pack.getItemList());
  }

  /** As lists show them: the placed ones by their rounds, then the others from the best down. */
  getElfList(): Item[] {
    const round = ({ pos }: Item) => pos || POSITIONS + 1;
    return this.getBagElfList().sort((a, b) => round(a) - round(b) || byWorth(b, a));
  }

  getPosElfList(): Item[] {
    return this.#positions.flatMap(({ elfItem }) => elfItem ?? []);
  }

  /** Those that are neither placed nor locked, the least raised first. */
  getSpareElfList(): Item[] {
    return this.getBagElfList()
      .filter(({ pos, lock }) => !pos && !lock)
      .sort(byWorth);
  }

  /** The spares that can go into a spirit, in the order in which they do. */
  getBagElfListByRace({ id, templateId }: Item): Item[] {
    return this.getSpareElfList().filter((spare) => spare.templateId === templateId && spare.id !== id);
  }

  /** Who could fill a position, the strongest first. A kind stands on one position at most. */
  getPositionElf(pos: number): Item[] {
    const elsewhere = this.#positions.filter((other) => other.pos !== pos).map(({ templateId }) => templateId);
    return this.getBagElfList()
      .filter((elf) => !elf.pos && !elsewhere.includes(elf.templateId))
      .sort((a, b) => b.getElfFc() - a.getElfFc() || byWorth(b, a));
  }

  /** The first free position that a spirit could fill; 0: none. */
  getPositionPos(): number {
    const isFree = ({ pos, activate, elfItem }: ElfPosition) => activate && !elfItem && this.getPositionElf(pos).length;
    return this.#positions.find(isFree)?.pos ?? 0;
  }

  /** Of all placed spirits. */
  getElfPosSumFc(): number {
    return this.getPosElfList().reduce((sum, elf) => sum + elf.getElfFc(), 0);
  }

  hasMoreStarElf(elf: Item): boolean {
    return (this.getElfItemMaxStar(elf.templateId)?.getElfStar() ?? 0) > elf.getElfStar();
  }

  /** The player's spirit of that kind with the most stars. */
  getElfItemMaxStar(templateId: number): Item | null {
    const kind = this.getBagElfList().filter((elf) => elf.templateId === templateId);
    return kind.sort(byWorth).at(-1) ?? null;
  }

  getElfMaxLevel(color: number): number {
    return Math.max(1, ...GameConfig.getGroup('elfLevel', 'color', color).map(({ level }) => level));
  }

  getElfMaxStar(templateId: number): number {
    return Math.max(1, ...GameConfig.getGroup('elfStar', 'elfId', templateId).map(({ star }) => star));
  }

  /** 0 for a kind that the player has never met. */
  getElfPhotoStatus(templateId: number): number {
    return this.readPhoto(templateId)[0];
  }

  getElfPhotoStar(templateId: number): number {
    return this.readPhoto(templateId)[1];
  }

  /** The entry waits for the player's tap. */
  isPhotoActivate(templateId: number): boolean {
    return this.getElfPhotoStatus(templateId) === ElfData.PHOTO_READY;
  }

  isPhotoActivated(templateId: number): boolean {
    return this.getElfPhotoStatus(templateId) === ElfData.PHOTO_ACTIVATED;
  }

  setElfPhoto(templateId: number, status: number, star: number): void {
    this.elfMapPhoto = { ...this.elfMapPhoto, [templateId]: `${status}#${star}` };
  }

  /** How many conditions the player's level of tracking has, and how many of them are met. */
  getCurrTreasureLevelCount(): number {
    return ElfTreasureLevelTemplate.getTreasureLevelListByLevel(GameData.profile.elfTreasureLevel).length;
  }

  getCurrTreasureLevelFinishCount(): number {
    return this.getTreasureLevelQuests().filter((quests) => quests.isCompassable() || quests.isFinished()).length;
  }

  isTreasureLevelMet(): boolean {
    return this.getCurrTreasureLevelFinishCount() >= this.getCurrTreasureLevelCount();
  }

  /** Unlock quests whose awards wait. */
  checkTreasureLevelTips(): number {
    return this.getTreasureLevelQuests().filter((quests) => quests.isCompassable()).length;
  }

  private getTreasureLevelQuests() {
    return GameData.questsData.getElfTreasureLevelQuestsList(GameData.profile.elfTreasureLevel);
  }

  private findPlaced(pos: number): Item | null {
    return this.getBagElfList().find((elf) => elf.pos === pos) ?? null;
  }

  private readPhoto(templateId: number): [status: number, star: number] {
    const [status, star] = (this.elfMapPhoto?.[templateId] ?? '').split('#').map(Number);
    return [status || 0, star || 0];
  }
}

/** From the plainest and least raised up. */
function byWorth(a: Item, b: Item): number {
  const [one, other] = [a.getElf(), b.getElf()];
  return (
    a.template.color - b.template.color ||
    one.star - other.star ||
    one.awakenStage - other.awakenStage ||
    one.level - other.level ||
    a.templateId - b.templateId ||
    a.id - b.id
  );
}
