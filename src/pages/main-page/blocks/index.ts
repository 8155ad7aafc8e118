export { OrderCardBlock } from '../cards/OrderCardBlock';
export { WelcomeBlock } from '../welcome/WelcomeBlock';
export { BackToZozBlock, FeedbackBlock } from './Banners';
export { HorizontalBlock } from './HorizontalBlock';
export { OnboardingBlock } from './OnboardingBlock';
export { ServicesBlockHeader, ServicesBlockItem } from './ServicesBlock';
export { TilesBlock } from './TilesBlock';
