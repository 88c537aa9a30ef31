import { button, input, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '修改名稱', mark: '陣', width: 600, height: 400 }, [
  well({ x: 40, y: 70, width: 520, height: 180 }),
  node('Box', { var: 'oldTxt', x: 60, y: 92, width: 480, height: 44 }),
  input({
    var: 'txtInput',
    x: 120,
    y: 156,
    width: 360,
    height: 60,
    align: 'center',
    fontSize: 28,
    prompt: '最多四個漢字',
  }),
  button({ var: 'cancelBtn', kind: 'secondary', label: '取消', x: 60, bottom: 36 }),
  button({ var: 'updateBtn', label: '修改', x: 320, bottom: 36 }),
]);
