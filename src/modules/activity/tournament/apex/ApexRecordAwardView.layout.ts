import { emptyNote, list, node, popupFrame } from '@/component/layout';

export default popupFrame({ title: '初賽獎勵', mark: '賞', height: 900 }, [
  node('Box', { x: 22, width: 628, top: 56, bottom: 34 }, [
    list({ var: 'dayList', left: 0, right: 0, top: 0, bottom: 0, spaceY: 8, margin: '2,2,2,2' }),
    emptyNote({ text: '參加初賽比試，次日即可領取獎勵', centerX: 0, centerY: -20 }),
  ]),
]);
