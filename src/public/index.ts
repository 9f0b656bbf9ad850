export { EmailVerificationScreen } from './email-verification/EmailVerificationScreen';
export { InformationLayout } from './information/InformationLayout';
export { InformationScreen } from './information/InformationScreen';
export { RegulationsScreen } from './information/RegulationsScreen';
export { PromotionScreen } from './promotions/PromotionScreen';
export { PromotionsScreen } from './promotions/PromotionsScreen';
