import { Pressable, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Icon24ChevronUp, Icon24DotsMenu } from '../icons';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { TextRow } from '../text/TextRow';
import { TOKENS } from '../tokens';
import { DropdownOptions, DropdownOverlay, HeaderWithDropdown, useToggleDropdownAnimation } from '.';

const { tempDark, g100 } = TOKENS.colors;

export function OfAnOrder() {
  const dropdownIsOpened = useSharedValue(false);
  const { openIconStyle, closeIconStyle, optionsContainerStyle, optionsLayoutProps } =
    useToggleDropdownAnimation({
      dropdownIsOpened,
    });
  return (
    <View style={{ backgroundColor: tempDark, paddingTop: 16 }}>
      <DropdownOptions
        {...optionsLayoutProps}
        dropdownIsOpened={dropdownIsOpened}
        containerStyle={optionsContainerStyle}
      >
        {['Переименовать заказ', 'Сохранить как черновик'].map((action) => (
          <Pressable key={action} role="button" onPress={() => dropdownIsOpened.set(false)}>
            <TextRow color="g100" style={{ paddingVertical: 12, marginRight: 40 }}>
              {action}
            </TextRow>
          </Pressable>
        ))}
      </DropdownOptions>
      <HeaderWithDropdown
        dropdownIsOpened={dropdownIsOpened}
        status={<DeprecatedTypography color="g300">Ищем специалистов</DeprecatedTypography>}
        title={
          <DeprecatedHeading size="l" color="g100">
            Ремонт смесителя на кухне
          </DeprecatedHeading>
        }
        openIcon={<Icon24DotsMenu color={g100} />}
        closeIcon={<Icon24ChevronUp color={g100} />}
        openIconStyle={openIconStyle}
        closeIconStyle={closeIconStyle}
      />
      <View style={{ height: 300, backgroundColor: g100 }}>
        <DropdownOverlay dropdownIsOpened={dropdownIsOpened} />
      </View>
    </View>
  );
}
