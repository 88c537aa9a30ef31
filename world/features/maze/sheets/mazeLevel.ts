import { MINUTE } from '@/utils/spans';
import { type RowOf, sheet } from '../../../game/sheet';

const MUSIC = 104;

/** `unlockTime`: so long after the run has begun its exit opens. */
export default sheet<RowOf<'mazeLevel'>>(
  [
    { id: 2001, level: 1, name: '蘆洲', sound: MUSIC },
    { id: 2001, level: 2, name: '葦心', sound: MUSIC },
    { id: 2002, level: 1, name: '穀倉', sound: MUSIC },
    { id: 2002, level: 2, name: '石磨道', sound: MUSIC, unlockTime: 3 * MINUTE },
    { id: 2002, level: 3, name: '水輪底', sound: MUSIC },
  ],
  { id: 'maze', sound: 'sound' },
  ['id', 'level'],
);
