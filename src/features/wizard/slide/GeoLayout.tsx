import { View } from 'react-native';
import { Question } from '../questions/Question';
import type { SlideLayoutProps } from './slideLayout';

/** Lets the map fill the whole slide. It has its own panel and buttons. */
export const GeoLayout = ({ questions }: SlideLayoutProps) => (
  <View style={{ flex: 1 }}>
    {questions.map((question) => (
      <Question key={question.id} {...question} />
    ))}
  </View>
);
