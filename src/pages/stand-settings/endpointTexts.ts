// Endpoints in the format people share: JSON from a QR code or the clipboard.
import type { ApiConfig, ApiEndpoints } from '@core/endpoints';
import { showFailure, showToast } from '@libs/uikit-rn';

export const INVALID_CONFIG = 'Не валидный JSON с настройками';

type Fields = Record<string, unknown>;

/** Throws if the text isn't a JSON object. */
export function parseFields(text: string): Fields {
  const value: unknown = JSON.parse(text);
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new SyntaxError('No record');
  return value as Fields;
}

/** Reverses what `toApiConfig` adds, so that people see what they would enter. */
export const toEndpoints = (config: ApiConfig | undefined): ApiEndpoints => ({
  gateEndpoint: config?.gateEndpoint.split('/graphql')[0] ?? '',
  rtpEndpoint: config?.rtpEndpoint ?? '',
  logEndpoint: config?.logEndpoint.split('/clientLogger')[0] ?? '',
});

/** Parses a scanned text, or shows what is wrong with it. */
export function endpointsFromString(text: string): Partial<ApiEndpoints> | undefined {
  let fields: Fields;
  try {
    fields = parseFields(text);
  } catch {
    showFailure('Not a JSON format!');
    return undefined;
  }
  const texts = Object.entries(fields).filter(([, value]) => typeof value === 'string'); // others count as missing
  const { gateEndpoint, rtpEndpoint, logEndpoint } = Object.fromEntries(texts) as Partial<ApiEndpoints>;
  if (gateEndpoint && rtpEndpoint) return { gateEndpoint, rtpEndpoint, logEndpoint };
  showFailure(`Fail to parse QR: gate: ${gateEndpoint || 'empty'}rtp: ${rtpEndpoint || 'empty'}`);
  return undefined;
}

export const snakeToCamel = (key: string): string =>
  key.toLowerCase().replaceAll(/[-_]([a-z])/g, (_separator, letter: string) => letter.toUpperCase());

const isScreaming = (key: string) => key.includes('_') && key === key.toUpperCase();

/** The field's text after an edit. The field is meant for pasting, so half-typed JSON is replaced. */
export function normalizeWholeConfig(text: string): string {
  try {
    const entries = Object.entries(parseFields(text));
    if (entries.some(([key]) => isScreaming(key)))
      showToast(
        'JSON-config used SCREAMING_SNAKE_CASE instead of camelCase. We fixed that for you, but please recheck the config',
        { design: 'default' },
      );
    return JSON.stringify(
      Object.fromEntries(entries.map(([key, value]) => [isScreaming(key) ? snakeToCamel(key) : key, value])),
    );
  } catch {
    showFailure(INVALID_CONFIG);
    return '{}';
  }
}
