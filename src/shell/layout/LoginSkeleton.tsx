export { LoadingScreen as LoginSkeleton } from './LoadingScreen.tsx';
