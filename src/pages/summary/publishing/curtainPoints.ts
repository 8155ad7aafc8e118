// The position of the publish curtain for each status.
import { TOKENS } from '@libs/uikit-rn';
import type { OrderCreateStatus } from './publishStatus';

const { radius, colors } = TOKENS;

type CurtainAnimatedPoint = {
  /** The radius of the two upper corners. */
  borderRaidus: number;
  /** The visible part of the curtain, from 0 to 1. */
  pointHeight: number;
  backgroundColor: string;
};

export const ERROR_POINT_HEIGHT = 0.6;

const raisedPoints = {
  loading: { borderRaidus: 1, pointHeight: 0.75, backgroundColor: colors.veltoBrand },
  success: { borderRaidus: radius.xxl, pointHeight: 1, backgroundColor: colors.veltoBrand },
  error: { borderRaidus: 1, pointHeight: ERROR_POINT_HEIGHT, backgroundColor: colors.g100 },
};

export function getCurtainAnimatedPoints(
  maxHeight: number,
  restingHeight: number,
): Record<OrderCreateStatus, CurtainAnimatedPoint> {
  'worklet';
  const idle = {
    borderRaidus: radius.xl,
    pointHeight: maxHeight > 0 ? restingHeight / maxHeight : 0, // without a height, nothing has been measured yet
    backgroundColor: colors.veltoBrand,
  };
  return { idle, ...raisedPoints };
}

/** How far to move the curtain down so that this part of it is visible. */
export function convertPointHeightRatioToTranslateY(ratio: number, maxHeight: number): number {
  'worklet';
  return (1 - ratio) * maxHeight;
}
