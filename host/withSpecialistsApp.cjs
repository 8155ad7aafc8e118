// Lets the app detect whether the specialists' app is installed, by the scheme of its links.
const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const scheme = process.env.EXPO_PUBLIC_BACKOFFICE_SCHEME ?? 'rarazavi-pro';
const query = {
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
};

module.exports = (config) =>
  withAndroidManifest(
    withInfoPlist(config, (ios) => {
      ios.modResults.LSApplicationQueriesSchemes = [scheme];
      return ios;
    }),
    (android) => {
      const { manifest } = android.modResults;
      const [queries] = (manifest.queries ??= [{}]);
      const others = (queries.intent ?? []).filter(({ data }) => data?.[0].$['android:scheme'] !== scheme);
      queries.intent = [...others, query];
      return android;
    },
  );
