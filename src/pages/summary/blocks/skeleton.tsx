import { createContext, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Skeleton } from '@libs/uikit-rn';

/** The summary is loading, or the questionnaire is open over it. */
export const SkeletonContext = createContext(false);
export const useSkeleton = () => useContext(SkeletonContext);

type AnswerSkeletonProps = { containerStyle?: StyleProp<ViewStyle>; cover?: boolean };

/** Stands for an answer, or lies over it, while the summary is loading. */
export const AnswerSkeleton = ({ containerStyle, cover = true }: AnswerSkeletonProps) =>
  useSkeleton() && <Skeleton cover={cover} style={containerStyle} />;
