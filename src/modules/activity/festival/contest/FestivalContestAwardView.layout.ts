/*
 * Frames a single list, `awardList`, which the view fills.
 */
import { list, popupFrame } from '@/component/layout';

export default popupFrame({ title: '個人獎勵', mark: '賞', height: 820 }, [
  list({ var: 'awardList', x: 24, y: 60, width: 624, height: 732, spaceY: 8, margin: '2,0,2,0' }),
]);
