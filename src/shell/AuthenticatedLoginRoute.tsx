export { default } from '../components/ComingPage.tsx';
