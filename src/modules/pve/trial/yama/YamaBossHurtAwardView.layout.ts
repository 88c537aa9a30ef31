import { emptyNote, list, node } from '@/component/layout';

export default node('View', { width: 632, height: 912 }, [
  list({ var: 'awardList', x: 0, y: 0, width: 632, height: 824, repeatX: 1, spaceY: 8 }),
  emptyNote({ text: '暫無獎勵', centerX: 0, y: 300 }),
  node('Box', { var: 'hurtBox', x: 4, y: 836, width: 624, height: 76 }),
]);
