export { OrderScreen, type OrderScreenParams } from './OrderScreen';
