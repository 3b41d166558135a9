const { join } = require('node:path');
const config = require('../../metro.config.js');

// Animations run without their native half, the store with its own.
config.resolver.resolveRequest = (context, name, platform) => {
  const from = context.originModulePath;
  if (from.includes('react-native-mmkv') && name.endsWith('/isTest'))
    return { type: 'sourceFile', filePath: join(__dirname, 'host/noTest.js') };
  const isWorklets = `${from} ${name}`.includes('react-native-worklets');
  return context.resolveRequest({ ...context, preferNativePlatform: !isWorklets }, name, platform);
};

module.exports = config;
