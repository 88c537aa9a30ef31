import { button, heading, list, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '自選禮', mark: '時', height: 716 }, [
  node('Box', { var: 'slotBox', x: 36, y: 64, width: 600, height: 164 }, [
    well({ left: 0, right: 0, top: 0, bottom: 0 }),
  ]),
  heading({ var: 'optionLabel', text: '選擇獎勵', centerX: 0, width: 560, y: 252 }),
  list({
    var: 'optionList',
    x: 52,
    y: 300,
    width: 568,
    height: 296,
    repeatX: 4,
    spaceX: 50,
    spaceY: 14,
    margin: '8,1,0,1',
  }),
  button({ var: 'nextBtn', label: '下一格', kind: 'secondary', centerX: 0, bottom: 36 }),
]);
