import { Image } from 'react-native';
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import { useImageSize } from '@libs/uikit-rn';
import { RemoteSvg } from '@platform/drawing';

type PictureOrSvgProps = {
  uri: string | null | undefined;
  /** Without width and height, the picture keeps its own size. */
  width?: number;
  height?: number;
};

export function PictureOrSvg({ uri, width, height }: PictureOrSvgProps) {
  const address = resolveUrlWithoutProtocol(uri);
  const size = width || height ? { width, height } : undefined;
  if (!address) return null;
  if (address.endsWith('.svg')) return <RemoteSvg uri={address} {...size} />;
  return size ? (
    <Image source={{ uri: address }} style={size} />
  ) : (
    <PictureOfOwnSize key={address} uri={address} />
  );
}

const PictureOfOwnSize = ({ uri }: { uri: string }) => (
  <Image source={{ uri }} style={useImageSize(uri).size} />
);
