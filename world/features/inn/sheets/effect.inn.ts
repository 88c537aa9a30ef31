import { effectSheet } from '../../../art/effect';
import { sheet } from '../../../game/sheet';
import { innEffects } from '../art/effects';

const { rows } = effectSheet(innEffects);

export default sheet(rows.map((row) => (row.id === 'inn_yaohe_full' ? { ...row, oy: 400, scale: 1 } : row)));
