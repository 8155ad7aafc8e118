import { View } from 'react-native';
import { Question } from '../questions/Question';
import type { SlideLayoutProps } from './slideLayout';

/** Gives the whole slide to the map, which brings its own panel and buttons. */
export const GeoLayout = ({ questions }: SlideLayoutProps) => (
  <View style={{ flex: 1 }}>
    {questions.map((question) => (
      <Question key={question.id} {...question} />
    ))}
  </View>
);
