import { type RowOf, sheet } from '../../../game/sheet';

/** Qualities, from plain to the rarest: names on dark ground and on paper. */
export default sheet<RowOf<'color'>>([
  { id: 1, name: '白', hexColor: '#E8E2D2', brightHexColor: '#6B6355', borderColor: '#3A352B' },
  { id: 2, name: '綠', hexColor: '#71FF45', brightHexColor: '#147514', borderColor: '#0E3B0E' },
  { id: 3, name: '藍', hexColor: '#5CC8FF', brightHexColor: '#1C5FA8', borderColor: '#0D2C52' },
  { id: 4, name: '紫', hexColor: '#D98BFF', brightHexColor: '#7A2FA8', borderColor: '#371250' },
  { id: 5, name: '橙', hexColor: '#FF9C27', brightHexColor: '#C25E00', borderColor: '#522700' },
  { id: 6, name: '紅', hexColor: '#FF5A4A', brightHexColor: '#A00F00', borderColor: '#4A0700' },
  { id: 7, name: '金', hexColor: '#FFE14A', brightHexColor: '#95690B', borderColor: '#4A3300' },
]);
