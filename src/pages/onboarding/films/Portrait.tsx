import { Circle, G, Path, Rect } from 'react-native-svg';

type Face = {
  ground: string;
  clothes: string;
  skin: string;
  /** The colour of the neck and nose. */
  shade: string;
  hair: string;
  /** The parts drawn in the colour of the hair. */
  strands: string[];
  /** The hair behind the neck. */
  back?: string;
};

/** A person's head and shoulders, 60 wide. */
export const Portrait = ({ ground, clothes, skin, shade, hair, strands, back }: Face) => (
  <>
    <Rect width={60} height={80} fill={ground} />
    {back && <Path d={back} fill={hair} />}
    <Path d="M0 84c0-19 9-29 21-32h18c12 3 21 13 21 32Z" fill={clothes} />
    <Path d="M24 40h12v11.5c0 3.3-2.7 6-6 6s-6-2.7-6-6Z" fill={shade} />
    <Path d="M19 29c0-8 4.5-13 11-13s11 5 11 13c0 10-5 17.5-11 17.5S19 39 19 29Z" fill={skin} />
    {strands.map((strand) => (
      <Path key={strand} d={strand} fill={hair} />
    ))}
    <Circle cx={25.6} cy={30.5} r={1.1} fill={ink} />
    <Circle cx={34.4} cy={30.5} r={1.1} fill={ink} />
    <G strokeLinecap="round">
      <Path
        d="M23.8 27.6c1-.7 2.3-.8 3.4-.3M32.8 27.3c1.1-.5 2.4-.4 3.4.3"
        stroke={ink}
        strokeOpacity={0.55}
        strokeWidth={0.8}
      />
      <Path d="M30 31.5c-.6 1.8-.8 3-.2 3.5" stroke={shade} strokeWidth={1} />
      <Path d="M26.5 38.5c2 2 5 2 7 0" stroke="#8c3f36" strokeWidth={1.2} />
    </G>
  </>
);

const ink = '#2b2328';

export const faces: Face[] = [
  {
    ground: '#b3c3b0',
    clothes: '#55604f',
    skin: '#e7b48f',
    shade: '#d29a73',
    hair: '#8f8b88',
    strands: [
      'M18.5 29c-.5-11 4-16 11.5-16s12 5 11.5 16c-1-3.5-2-6-4-7.5-4 1-11 1-15 0-2 1.5-3 4-4 7.5Z',
      'M19.3 33c.3 9 4.7 14 10.7 14s10.4-5 10.7-14c-1.5 3-3 4.5-5 4.7-2-1.4-9.4-1.4-11.4 0-2-.2-3.5-1.7-5-4.7Z',
    ],
  },
  {
    ground: '#cfb8c4',
    clothes: '#a63f52',
    skin: '#f3c7a8',
    shade: '#e0aa87',
    hair: '#2b2226',
    strands: [
      'M24.5 10.5a5.5 5.5 0 1 1 11 0 5.5 5.5 0 0 1-11 0Z',
      'M18.3 31c-1.3-12 3.7-18 11.7-18s13 6 11.7 18c-1-5-3.7-9-8.7-11.5-6 1-12 4-14.7 11.5Z',
    ],
  },
  {
    ground: '#bbbad7',
    clothes: '#e0a23f',
    skin: '#e9ba97',
    shade: '#d59f7b',
    hair: '#211d1f',
    strands: [
      'M18 31c-2-13 4-19.5 12.5-19.5C39 11.5 44 18 42 31c-.6-4-1.6-6.5-3.2-9-5-3-11-2-16.5.2-2.3 2.2-3.4 5-4.3 8.8Z',
    ],
  },
  {
    ground: '#b1bcd3',
    clothes: '#2f4a6d',
    skin: '#efc3a2',
    shade: '#dfa783',
    hair: '#4a3426',
    strands: ['M18.5 30c-1-12 4-18 12-18s12.5 5 11.5 18c-1-4-2-7-4-8.5-4 1.5-11 1-15-.5-2.5 2-3.5 5-4.5 9Z'],
  },
  {
    ground: '#e2cda5',
    clothes: '#3d6a66',
    skin: '#f6d3ba',
    shade: '#e7b899',
    hair: '#d9a75c',
    back: 'M17 40C15 20 20 13 30 13s15 7 13 27Z',
    strands: [
      'M17 40c-2.5-4-2-9-1.5-13C16.5 17 22 11.5 30 11.5S43.5 17 44.5 27c.5 4 1 9-1.5 13-1.5 1-3 1-4.5.5L39 28c-6 0-12-2.5-14-6-1 3-2.5 5-4 6l.5 12.5c-1.5.5-3 .5-4.5-.5Z',
    ],
  },
];
