import { Updater } from '@/model/meta/Updater';

/** What the game recommends to do next. */
export class RecommendData extends Updater {}
