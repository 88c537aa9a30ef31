import { tabFrame, titleBar } from '@/component/layout';

export default tabFrame({}, [titleBar({ title: '個人獎勵', mark: '賞' })]);
