import { label, node, onPaper, titleBar } from '@/component/layout';

export default node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
  titleBar({ title: '夥伴佈陣', mark: '陣' }),
  label({ var: 'hintLabel', color: onPaper.soft, fontSize: 24, centerX: 0, bottom: 236, height: 36 }),
]);
