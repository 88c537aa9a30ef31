import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '古董收藏', mark: '古' })]);
