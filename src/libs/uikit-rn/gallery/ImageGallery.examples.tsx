import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../button/Button';
import { landscape, portrait } from '../kit-page/samples';
import { ImageGallery } from './ImageGallery';

const photos = [landscape, portrait, landscape].map(({ uri }) => ({ url: uri }));
const description =
  'Полностью заменил сантехнику в ванной: трубы, смеситель, раковину и душевую кабину. Работал три дня, всё убрал за собой, мусор вывез.';
const tags = ['Сантехника', 'Замена смесителя', 'Установка раковины', 'Устранение протечки', 'Монтаж труб'];

export function Open() {
  const [isOpen, setOpen] = useState(true);
  const close = () => setOpen(false);
  return (
    <View style={{ height: 700 }}>
      {isOpen ? (
        <ImageGallery
          imageUrls={photos}
          enableSwipeDown
          onSwipeDownEnd={close}
          renderHeader={(index) => (
            <ImageGallery.Header index={index} length={photos.length} onBackPress={close} />
          )}
          renderFooter={(index) => (
            <ImageGallery.Footer
              key={index}
              author={{ avatar: portrait.uri, name: 'Сергей Павлович' }}
              rightCornerBlock="14 мая"
              description={index === 1 ? description : undefined}
              tags={tags.slice(0, 2 * index + 1)}
              price={index === 2 ? 'от 1 800 ₽' : undefined}
            />
          )}
        />
      ) : (
        <Button color="g200" onPress={() => setOpen(true)}>
          Открыть
        </Button>
      )}
    </View>
  );
}
