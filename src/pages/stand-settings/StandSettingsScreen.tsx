import { useState } from 'react';
import { View } from 'react-native';
import { type ApiEndpoints, useApiConfig } from '@core/endpoints';
import { useBool } from '@core/hooks';
import type { ScreenProps } from '@libs/navigation';
import {
  Button,
  ButtonsGroup,
  createStyleSheet,
  DeprecatedHeading,
  Divider,
  Input,
  KeyboardAwareScrollView,
  showFailure,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { CodeScanner } from '@platform/camera';
import {
  endpointsFromString,
  INVALID_CONFIG,
  normalizeWholeConfig,
  parseFields,
  toEndpoints,
} from './endpointTexts';
import { STAND_ENDPOINTS, STAND_PRESETS, type StandId } from './standPresets';
import { useApplyEndpoints } from './useApplyEndpoints';
import { usePushSenderParams } from './usePushSenderParams';

type Apply = (endpoints: Partial<ApiEndpoints>) => void;

/** For developers: connects the app to another server. */
export function StandSettingsScreen({ navigation }: ScreenProps) {
  const styles = useStyleSheet(sheet);
  const { spaces } = useTheme();
  const { top, bottom } = useWindowInsets();
  const { data: config } = useApiConfig();
  const [form, setForm] = useState(() => toEndpoints(config));
  const [isScanning, startScanning, stopScanning] = useBool();
  const applyEndpoints = useApplyEndpoints();
  const apply: Apply = (endpoints) =>
    void applyEndpoints(endpoints).catch((error: Error) => showFailure(error.message));

  function onQRScanned(text: string): void {
    stopScanning();
    const endpoints = endpointsFromString(text);
    if (endpoints) apply(endpoints);
  }

  if (!config) return null;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <DeprecatedHeading>Stand Settings Screen</DeprecatedHeading>
      {isScanning ? (
        <CodeScanner onCode={onQRScanned} />
      ) : (
        <KeyboardAwareScrollView
          keyboardVerticalOffset={16}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.form, { paddingBottom: bottom + spaces[4] }]}
        >
          <PushSenderParams />
          <Divider />
          <Button color="g500" onPress={startScanning}>
            QR Scanner
          </Button>
          <Divider />
          <Presets apply={apply} />
          <Divider />
          <WholeConfig form={form} applyEndpoints={applyEndpoints} />
          <CustomEndpoints form={form} onChange={setForm} />
          <ButtonsGroup flexDirection="column">
            <Button color="veltoBrand" onPress={() => apply(form)}>
              Сохранить
            </Button>
            <Button color="g200" onPress={() => navigation.goBack()}>
              Go Back
            </Button>
          </ButtonsGroup>
        </KeyboardAwareScrollView>
      )}
    </View>
  );
}

function PushSenderParams() {
  const { uid, hash } = usePushSenderParams();
  return (
    <>
      <DeprecatedHeading size="xs">Push-sender params:</DeprecatedHeading>
      <Input label="AppsFlyer uId" value={uid} editable={false} />
      <Input label="Push-sender hash" value={hash} editable={false} />
    </>
  );
}

function Presets({ apply }: { apply: Apply }) {
  const setEnv = (standId: StandId) => apply(STAND_ENDPOINTS[standId]);
  return (
    <>
      <DeprecatedHeading size="xs">Presets:</DeprecatedHeading>
      <ButtonsGroup flexDirection="column">
        {STAND_PRESETS.map(({ standId, label }) => (
          <Button key={standId} color="g500" onPress={() => setEnv(standId)}>
            {label}
          </Button>
        ))}
      </ButtonsGroup>
    </>
  );
}

type WholeConfigProps = { form: ApiEndpoints; applyEndpoints: ReturnType<typeof useApplyEndpoints> };

function WholeConfig({ form, applyEndpoints }: WholeConfigProps) {
  const styles = useStyleSheet(sheet);
  const [text, setText] = useState(() => JSON.stringify(form));
  const handleWholeEndpointsFieldEdit = (edited: string) => setText(normalizeWholeConfig(edited));

  async function trySetWholeEndpoints(): Promise<void> {
    try {
      await applyEndpoints(parseFields(text));
    } catch {
      showFailure(INVALID_CONFIG);
    }
  }

  return (
    <>
      <DeprecatedHeading size="xs">Edit whole stand config manually:</DeprecatedHeading>
      <Input
        aria-label="Whole stand config"
        multiline
        value={text}
        onChangeText={handleWholeEndpointsFieldEdit}
      />
      <ButtonsGroup flexDirection="column" style={styles.centered}>
        <Button color="g200" style={styles.wide} onPress={() => void trySetWholeEndpoints()}>
          Save
        </Button>
        <Button color="veltoBrand" style={styles.wide} onPress={() => setText(JSON.stringify(form))}>
          Reset
        </Button>
      </ButtonsGroup>
    </>
  );
}

const fields = [
  ['gateEndpoint', 'Gate endpoint'],
  ['rtpEndpoint', 'RTP endpoint'],
  ['logEndpoint', 'Log endpoint'],
] as const;

type CustomEndpointsProps = { form: ApiEndpoints; onChange: (form: ApiEndpoints) => void };

const CustomEndpoints = ({ form, onChange }: CustomEndpointsProps) => (
  <>
    <DeprecatedHeading size="xs">Custom endpoints:</DeprecatedHeading>
    {fields.map(([name, label]) => (
      <Input
        key={name}
        label={label}
        value={form[name]}
        keyboardType="url"
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={(address) => onChange({ ...form, [name]: address })}
      />
    ))}
  </>
);

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  screen: { flex: 1, paddingHorizontal: spaces[5] },
  form: { gap: spaces[3], paddingTop: spaces[4] },
  centered: { alignItems: 'center' },
  wide: { minWidth: 300 },
}));
