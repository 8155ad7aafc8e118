export { ButtonContent } from './ButtonContent';
export { CreateOrder } from './CreateOrder';
export { ErrorPublish } from './ErrorPublish';
export { isPublishError, type OrderCreateStatus, type PublishFailureInfo } from './publishStatus';
