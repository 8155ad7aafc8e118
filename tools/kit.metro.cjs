// For `npm run kit`: the app's configuration, with the kit page as its entry.
const config = require('../metro.config.cjs');

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const isEntry = context.originModulePath.endsWith('/.');
  return resolveRequest(context, isEntry ? './src/libs/uikit-rn/kit-page/main.tsx' : name, platform);
};

module.exports = config;
