import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { NBSP } from '@core/russian';
import { createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import type { ReviewItemProps } from '../reviewItem';
import { Rate } from './Rate';
import { ReviewedServices } from './ReviewedServices';
import { ReviewPhotos } from './ReviewPhotos';

type Props = Omit<ReviewItemProps, 'id'> & {
  /** Called with the photo's index among the visible ones. */
  onPhotoPressed?: (index: number) => void;
  /** Shown at the end of the first line. */
  HeaderAppendIcon?: ReactNode;
};

/** A review of a specialist. The screen adds the space around it. */
export const ReviewItem = memo(function ReviewItem({
  authorName,
  date,
  mark,
  reviewText,
  orderPrice,
  services,
  reply,
  photos,
  onPhotoPressed,
  HeaderAppendIcon,
}: Props) {
  const styles = useStyleSheet(sheet);
  const shownPhotos = photos?.filter((photo) => photo?.urlPreview && photo.urlOriginal) ?? [];
  return (
    <>
      <View style={styles.header}>
        <View style={styles.author}>
          {authorName !== '' && (
            <Typography ref={markSensitive} font="BodyMSemiBold" numberOfLines={1}>
              {authorName}
            </Typography>
          )}
          <Typography font="BodyS" color="g400">
            {date}
          </Typography>
        </View>
        {HeaderAppendIcon}
      </View>
      <Rate mark={mark} style={styles.apart} />
      <ReviewedServices services={services} style={styles.apart} />
      {orderPrice && (
        <Typography font="BodyS" color="g400" style={styles.price}>
          Стоимость работ:{NBSP}
          <Typography font="BodyS">{orderPrice}</Typography>
        </Typography>
      )}
      {reviewText !== '' && (
        <Typography parseEmoji style={styles.content}>
          {reviewText}
        </Typography>
      )}
      {shownPhotos.length > 0 && (
        <ReviewPhotos photos={shownPhotos} onPhotoPressed={onPhotoPressed} style={styles.content} />
      )}
      {reply && (
        <View style={[styles.content, styles.reply]}>
          <Typography font="BodyS" color="g400">
            Ответ специалиста
          </Typography>
          <Typography parseEmoji>{reply}</Typography>
        </View>
      )}
    </>
  );
});

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  header: { flexDirection: 'row', gap: spaces[2] },
  author: { flex: 1 },
  apart: { marginTop: spaces[2] },
  price: { marginTop: spaces[1] },
  content: { marginTop: spaces[3] },
  reply: {
    gap: spaces[1],
    paddingVertical: spaces[4],
    paddingHorizontal: spaces[5],
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
}));
