import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'innGrade'>>(
  ['小館', '酒肆', '名樓', '華堂', '江湖第一樓'].map((name, i) => ({ level: i + 1, name })),
  {},
  ['level'],
);
