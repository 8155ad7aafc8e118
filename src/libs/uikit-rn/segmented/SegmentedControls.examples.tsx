import { Typography } from '../text/Typography';
import { SegmentedControl } from './SegmentedControl';
import { SegmentedControls } from './SegmentedControls';

export const Two = () => (
  <SegmentedControls initialIndex={1}>
    {['Активные', 'Архив'].map((name, index) => (
      <SegmentedControl key={name} index={index}>
        <Typography>{name}</Typography>
      </SegmentedControl>
    ))}
  </SegmentedControls>
);
