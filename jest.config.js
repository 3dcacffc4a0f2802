// Expo's own fetch is native code; without it the app takes that of Node.js.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

/** The app's phone files, run with stand-ins for what is native. */
function phone(platform) {
  // Jest takes the watch plugins of the whole run alone, and warns of others.
  const { watchPlugins: _, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  const scripts = Object.keys(preset.transform).find(files => preset.transform[files][0] === 'babel-jest');
  const [, options] = preset.transform[scripts];
  return {
    ...preset,
    clearMocks: true,
    testMatch: ['<rootDir>/test/phone/**/*.test.{ts,tsx}'],
    setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup'],
    setupFilesAfterEnv: ['<rootDir>/test/phone/native.ts'],
    transformIgnorePatterns: [
      // The parser of HTML and its parts come in a form that Jest can't read.
      ...preset.transformIgnorePatterns.map(pattern => pattern.replace('(?!(', '(?!(htmlparser2|dom|entities|')),
      // These large files need no translation.
      '/react-native/Libraries/Renderer/implementations/',
    ],
    transform: {
      ...preset.transform,
      // Jest can't follow an `import()` as it stands.
      [scripts]: ['babel-jest', { ...options, plugins: ['@babel/plugin-transform-dynamic-import'] }],
    },
  };
}

module.exports = {
  projects: [phone('android'), phone('ios')],
  testTimeout: 60_000,
  // More would translate the same code side by side on a first run.
  maxWorkers: 3,
};
