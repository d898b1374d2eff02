export { goalsPage as JitianHaoLiView } from './goals.layout';
