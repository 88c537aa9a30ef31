/*
 * Names the two chapters to which the rows of airwarChapterPoint belong.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'airwarChapter'>>([
  { id: 1, name: '雲海試劍' },
  { id: 2, name: '墨雨千山' },
]);
