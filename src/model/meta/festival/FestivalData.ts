import { GameLists } from './lists/GameLists';

/** The lists of the festival that is on. Each family of events is a link in `lists/`. */
export class FestivalData extends GameLists {}
