import { createContext, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Skeleton } from '@libs/uikit-rn';

/** True while the summary is loading, or covered by the open questionnaire. */
export const SkeletonContext = createContext(false);
export const useSkeleton = () => useContext(SkeletonContext);

type AnswerSkeletonProps = { containerStyle?: StyleProp<ViewStyle>; cover?: boolean };

/** Replaces or covers an answer while the summary is loading. */
export const AnswerSkeleton = ({ containerStyle, cover = true }: AnswerSkeletonProps) =>
  useSkeleton() && <Skeleton cover={cover} style={containerStyle} />;
