import { View } from 'react-native';
import { SpokenText } from '@libs/uikit-rn';
import { Question } from '../questions/Question';
import type { SlideLayoutProps } from './slideLayout';

/** Lets the map fill the whole slide. It has its own panel and buttons. */
export const GeoLayout = ({ title, questions }: SlideLayoutProps) => (
  <View style={{ flex: 1 }}>
    <SpokenText role="heading">{title}</SpokenText>
    {questions.map((question) => (
      <Question key={question.id} {...question} />
    ))}
  </View>
);
